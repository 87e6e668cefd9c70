declare module 'react-dom/client' {
  import type { ReactNode } from 'react'

  export function createRoot(place: Element): { render: (content: ReactNode) => void; unmount: () => void }
}
