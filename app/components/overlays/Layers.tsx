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
  /** False while the layer is closing. It is then still visible, but cannot be pressed. */
  isOpen: boolean
  children: ReactNode
}

type OpenLayer = DrawnLayer & { id: string }

const LayersContext = createContext<Dispatch<SetStateAction<OpenLayer[]>>>(() => undefined)

const closers = new Set<() => void>()

/** Closes all overlays as if the user had closed them, so that they do not cover the screen that opens next. */
export const closeLayers = () => [...closers].reverse().forEach(close => close())

/** Renders the app, and above it the content of every `Layer` in the app. Only the top layer can be used. */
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
