/** @jest-environment node */
import { readFileSync } from 'node:fs'

import { appPictures, pathOf, svgOf } from './pictures'

test.each(appPictures.map(picture => [pathOf(picture), picture] as const))(
  'The file %s is the same as its drawing',
  (path, picture) => {
    expect(readFileSync(path, 'utf8') === svgOf(picture)).toBe(true)
  },
)
