export interface SliderRange {
  min: number
  max: number
  step: number
}

/**
 * Returns the values after a thumb has moved to the step nearest to `target`. The thumb stays within the range, and
 * does not pass the other thumb.
 */
export function moveThumb(values: number[], moved: number, target: number, { min, max, step }: SliderRange): number[] {
  const lowest = values[moved - 1] ?? min
  const highest = values[moved + 1] ?? max
  const steps = step > 0 ? Math.round((target - min) / step) * step : target - min
  // Without rounding, steps of 0.67 would add up to 2.0100000000000002.
  const onStep = target >= max ? max : Number((min + steps).toPrecision(12))
  return values.map((value, index) => (index === moved ? Math.max(lowest, Math.min(onStep, highest)) : value))
}
