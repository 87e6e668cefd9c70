/** Removes a value from a list, or appends it if the list does not contain it. */
export const toggled = <Value>(values: Value[], value: Value): Value[] =>
  values.includes(value) ? values.filter(other => other !== value) : [...values, value]
