import bebasNeue from '@expo-google-fonts/bebas-neue/400Regular/BebasNeue_400Regular.ttf'
import caesarDressing from '@expo-google-fonts/caesar-dressing/CaesarDressing_400Regular.ttf'
import cairo from '@expo-google-fonts/cairo/400Regular/Cairo_400Regular.ttf'
import doHyeon from '@expo-google-fonts/do-hyeon/400Regular/DoHyeon_400Regular.ttf'
import { isLoaded, loadAsync } from 'expo-font'
import { useEffect, useState } from 'react'

import { FONT_ENUM, OS } from '@/core/constants'

const files = { cairo, 'caesar-dressing': caesarDressing, 'bebas-neue': bebasNeue, 'do-hyeon': doHyeon }

/** The letters of a theme, which come with the first card that shows them. None until then, and for an unknown theme. */
export function useThemeFont(theme: keyof typeof files): string | undefined {
  const font = FONT_ENUM[OS][theme]
  const [isReady, setIsReady] = useState(() => isLoaded(font))

  useEffect(() => {
    if (isReady || !(theme in files)) return
    loadAsync({ [font]: files[theme] }).then(
      () => setIsReady(true),
      () => undefined,
    )
  }, [isReady, theme, font])

  return isReady ? font : undefined
}
