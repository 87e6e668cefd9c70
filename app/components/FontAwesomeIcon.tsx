import { useEffect, useState, type ComponentProps } from 'react'

import { loadIconFont } from './loadIconFont'

async function load() {
  const { default: icons } = await import('@expo/vector-icons/FontAwesome')
  loadIconFont(icons)
  return icons
}

type IconSet = Awaited<ReturnType<typeof load>>
let loaded: IconSet | undefined

/** An icon of the second icon font, which is loaded with the first such icon. Until then its place is empty. */
export function FontAwesomeIcon(props: ComponentProps<IconSet>) {
  const [Icon, setIcon] = useState(() => loaded)

  useEffect(() => {
    if (Icon) return
    load().then(
      icons => {
        loaded = icons
        setIcon(() => icons)
      },
      () => undefined,
    )
  }, [Icon])

  return Icon && <Icon {...props} />
}
