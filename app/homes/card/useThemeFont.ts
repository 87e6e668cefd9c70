import bebasNeue from '@expo-google-fonts/bebas-neue/400Regular/BebasNeue_400Regular.ttf'
import caesarDressing from '@expo-google-fonts/caesar-dressing/CaesarDressing_400Regular.ttf'
import cairo from '@expo-google-fonts/cairo/400Regular/Cairo_400Regular.ttf'
import { useEffect, useState } from 'react'

import { OS } from '@/core/constants'
import { loadFont } from '@/platform/fonts'

// This copy of the font lacks the Korean characters, which make up 95% of the original file.
import doHyeon from './DoHyeon.ttf'

/** The name of the font for each theme on iOS and Android. */
const FONT_ENUM = {
  ios: {
    cairo: 'Cairo',
    'caesar-dressing': 'CaesarDressing',
    'bebas-neue': 'BebasNeue',
    'do-hyeon': 'DoHyeon-Regular',
  },
  android: {
    cairo: 'Cairo',
    'caesar-dressing': 'CaesarDressing-Regular',
    'bebas-neue': 'BebasNeue-Regular',
    'do-hyeon': 'DoHyeon-Regular',
  },
}
const fonts: Partial<Record<string, string>> = FONT_ENUM[OS]
const files: Partial<Record<string, number>> = {
  cairo,
  'caesar-dressing': caesarDressing,
  'bebas-neue': bebasNeue,
  'do-hyeon': doHyeon,
}
const loadedThemes = new Set<string>()

/** Loads the font of a theme. Returns its name, or undefined while it is loading or if the theme is unknown. */
export function useThemeFont(theme: string): string | undefined {
  const [isReady, setIsReady] = useState(loadedThemes.has(theme))

  useEffect(() => {
    const font = fonts[theme]
    const file = files[theme]
    if (isReady || !font || !file) return
    loadFont(font, file).then(
      () => {
        loadedThemes.add(theme)
        setIsReady(true)
      },
      () => undefined,
    )
  }, [isReady, theme])

  return isReady ? fonts[theme] : undefined
}
