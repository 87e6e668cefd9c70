import {
  createContext,
  useContext,
  useId,
  useLayoutEffect,
  useState,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
} from 'react'
import { StyleSheet, View } from 'react-native'

import { Layout } from '../StyleConstants'

interface LayerProps {
  /** A layer that is closing can still be seen, and no longer be touched. */
  isOpen: boolean
  children: ReactNode
}

type OpenLayer = LayerProps & { id: string }

const LayersContext = createContext<Dispatch<SetStateAction<OpenLayer[]>>>(() => undefined)

/** For fingers, keyboard and screen reader alike. */
const outOfReach = Layout.isAndroid || Layout.isIOS ? { 'aria-hidden': true } : { inert: true }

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

export function Layer({ isOpen, children }: LayerProps) {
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

  useLayoutEffect(() => () => setLayers(layers => layers.filter(layer => layer.id !== id)), [id, setLayers])

  return null
}

const styles = StyleSheet.create({
  app: { flex: 1 },
  closing: { pointerEvents: 'none' },
})
