import { Asset } from 'expo-asset'

import type { LoadFont } from './types'

/**
 * Adds the font without Expo's style sheet. Browsers reload Expo's icon fonts whenever that style sheet changes, and
 * all icons would disappear for a moment.
 */
export const loadFont: LoadFont = async (name, file) => {
  const font = new FontFace(name, `url("${Asset.fromModule(file).uri}")`)
  document.fonts.add(await font.load())
}
