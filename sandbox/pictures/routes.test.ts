import { ask, useSandbox } from '../core/testing'

useSandbox()

test.each([
  ['a drawing', 'pictures/living/KEN12A/1.svg?w=9000&h=400'],
  ['a photo', 'pictures/living/KEN12A/1.jpg?w=9000&h=400'],
  ['a map', 'maps/api/staticmap?center=-6.2,106.8&size=4500x200&scale=2'],
  ['a map without a size', 'maps/api/staticmap?center=-6.2,106.8&size='],
])('%s that nobody can draw in time is refused', async (_, path) => {
  expect((await ask('GET', path)).status).toBe(404)
})
