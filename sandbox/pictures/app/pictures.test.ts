/** @jest-environment node */
import { readFileSync } from 'node:fs'

import { appPictures, pathOf, svgOf } from './pictures'

test.each(appPictures.map(picture => [pathOf(picture), picture] as const))(
  '%s is as it is drawn here',
  (path, picture) => {
    expect(readFileSync(path, 'utf8') === svgOf(picture)).toBe(true)
  },
)
