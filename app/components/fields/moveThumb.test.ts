import { moveThumb } from './moveThumb'

const prices = { min: 100, max: 1050, step: 100 }

test.each([
  ['moves to the nearest step', [100, 1050], 0, 349, prices, [300, 1050]],
  ['stops at the other thumb', [300, 500], 0, 900, prices, [500, 500]],
  ['stops at the other thumb', [300, 500], 1, 0, prices, [300, 300]],
  ['reaches the maximum, even if it is not a full step away', [300], 0, 2000, prices, [1050]],
  ['stops at the minimum', [300], 0, -50, prices, [100]],
  ['has no rounding error after several steps', [0], 0, 2, { min: 0, max: 5, step: 0.67 }, [2.01]],
  ['does not move if minimum and maximum are equal', [0, 0], 1, 10, { min: 0, max: 0, step: 0 }, [0, 0]],
])('a thumb %s', (_, values, moved, target, range, expected) => {
  expect(moveThumb(values, moved, target, range)).toEqual(expected)
})
