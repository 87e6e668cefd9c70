/** The list without this value, or with it at the end. */
export const toggled = <Value>(values: Value[], value: Value): Value[] =>
  values.includes(value) ? values.filter(other => other !== value) : [...values, value]
