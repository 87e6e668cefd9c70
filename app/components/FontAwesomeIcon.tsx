import { useEffect, useState, type ComponentProps } from 'react'

async function load() {
  const { default: icons } = await import('@expo/vector-icons/FontAwesome')
  // In the browser an icon that asks for the font itself stays away when that takes longer than 12 seconds.
  icons.loadFont().catch(() => undefined)
  return icons
}

type IconSet = Awaited<ReturnType<typeof load>>
let loaded: IconSet | undefined

/** A sign of the second icon font, which comes with the first of them that is shown. Its place stays empty without it. */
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
