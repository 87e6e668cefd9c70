import { Asset } from 'expo-asset'

import type { LoadFont } from './types'

/**
 * Adds the font without Expo's style sheet. Whenever a font is added to that sheet, browsers reload its icon fonts, and
 * all icons disappear for a moment.
 */
export const loadFont: LoadFont = async (name, file) => {
  const font = new FontFace(name, `url("${Asset.fromModule(file).uri}")`)
  document.fonts.add(await font.load())
}
