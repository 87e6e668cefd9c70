import { Asset } from 'expo-asset'

import type { LoadFont } from './types'

/**
 * Does not use Expo's style sheet: whenever a font is added to it, browsers load the icons again, which vanish
 * meanwhile.
 */
export const loadFont: LoadFont = async (name, file) => {
  const font = new FontFace(name, `url("${Asset.fromModule(file).uri}")`)
  document.fonts.add(await font.load())
}
