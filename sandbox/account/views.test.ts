import { buildWorld } from '../core/collection'
import { rememberView, viewsOf } from './views'

test('A property that is viewed again moves to the front', () => {
  buildWorld()
  ;['a', 'b', 'a'].forEach((property, at) => rememberView(property, at))
  expect(viewsOf()).toEqual([
    { property: 'a', at: 2 },
    { property: 'b', at: 1 },
  ])
})
