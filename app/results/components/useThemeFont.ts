import bebasNeue from '@expo-google-fonts/bebas-neue/400Regular/BebasNeue_400Regular.ttf'
import caesarDressing from '@expo-google-fonts/caesar-dressing/CaesarDressing_400Regular.ttf'
import cairo from '@expo-google-fonts/cairo/400Regular/Cairo_400Regular.ttf'
import doHyeon from '@expo-google-fonts/do-hyeon/400Regular/DoHyeon_400Regular.ttf'
import { isLoaded, loadAsync } from 'expo-font'
import { useEffect, useState } from 'react'

import { FONT_ENUM, OS } from '@/core/constants'

const fonts: Partial<Record<string, string>> = FONT_ENUM[OS]
const files: Partial<Record<string, number>> = {
  cairo,
  'caesar-dressing': caesarDressing,
  'bebas-neue': bebasNeue,
  'do-hyeon': doHyeon,
}

/** The letters of a theme, which come with the first card that shows them. None until then, and for an unknown theme. */
export function useThemeFont(theme: string): string | undefined {
  const font = fonts[theme]
  const file = files[theme]
  const [isReady, setIsReady] = useState(() => Boolean(font && isLoaded(font)))

  useEffect(() => {
    if (isReady || !font || !file) return
    loadAsync({ [font]: file }).then(
      () => setIsReady(true),
      () => undefined,
    )
  }, [isReady, font, file])

  return isReady ? font : undefined
}
