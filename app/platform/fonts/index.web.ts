import { Asset } from 'expo-asset'

import type { LoadFont } from './types'

/** Without Expo's style sheet: for each new font in it the browser loads the icons again, and they vanish meanwhile. */
export const loadFont: LoadFont = async (name, file) => {
  const font = new FontFace(name, `url("${Asset.fromModule(file).uri}")`)
  document.fonts.add(await font.load())
}
