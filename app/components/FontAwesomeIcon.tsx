import { lazy, Suspense, type ComponentProps } from 'react'

const Icon = lazy(() => import('@expo/vector-icons/FontAwesome'))

/** A sign of the second icon font, which comes with the first of them that is shown. */
export function FontAwesomeIcon(props: ComponentProps<typeof Icon>) {
  return (
    <Suspense>
      <Icon {...props} />
    </Suspense>
  )
}
