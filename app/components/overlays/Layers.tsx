import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useState,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
} from 'react'
import { StyleSheet, View } from 'react-native'

import { outOfReach } from './outOfReach'

interface DrawnLayer {
  /** A layer that is closing can still be seen, and no longer be touched. */
  isOpen: boolean
  children: ReactNode
}

type OpenLayer = DrawnLayer & { id: string }

const LayersContext = createContext<Dispatch<SetStateAction<OpenLayer[]>>>(() => undefined)

const closers = new Set<() => void>()

/** Closes all that is open over the app, as the user would, so that a screen that opens by itself can be seen. */
export const closeLayers = () => [...closers].reverse().forEach(close => close())

/** Draws the app, and over it each `Layer` that is somewhere in it, the latest on top. Only the top one can be reached. */
export function Layers({ children }: { children: ReactNode }) {
  const [layers, setLayers] = useState<OpenLayer[]>([])
  const top = layers.findLast(({ isOpen }) => isOpen)

  return (
    <LayersContext value={setLayers}>
      <View style={styles.app} {...(top && outOfReach)}>
        {children}
      </View>
      {layers.map(layer => (
        <View
          key={layer.id}
          style={[StyleSheet.absoluteFill, !layer.isOpen && styles.closing]}
          {...(layer !== top && outOfReach)}
        >
          {layer.children}
        </View>
      ))}
    </LayersContext>
  )
}

export function Layer({ isOpen, onClose, children }: DrawnLayer & { onClose: () => void }) {
  const id = useId()
  const setLayers = useContext(LayersContext)

  useLayoutEffect(() => {
    const layer = { id, isOpen, children }
    setLayers(layers =>
      layers.some(other => other.id === id)
        ? layers.map(other => (other.id === id ? layer : other))
        : [...layers, layer],
    )
  }, [id, isOpen, children, setLayers])

  const close = useEffectEvent(onClose)
  useEffect(() => {
    if (!isOpen) return
    const closer = () => close()
    closers.add(closer)
    return () => void closers.delete(closer)
  }, [isOpen])

  useLayoutEffect(() => () => setLayers(layers => layers.filter(layer => layer.id !== id)), [id, setLayers])

  return null
}

const styles = StyleSheet.create({
  app: { flex: 1 },
  closing: { pointerEvents: 'none' },
})
