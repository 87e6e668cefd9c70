/** A list with the time of its arrival, so that a new list can be noticed even when it equals the old one. */
export interface Stamped<Item> {
  data: Item[]
  timestamp: string
}

export const stamped = <Item>(data: Item[]): Stamped<Item> => ({ data, timestamp: String(Date.now()) })
