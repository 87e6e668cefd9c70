/** A list with the time when it arrived. A new list can therefore be noticed even when it equals the old one. */
export interface Stamped<Item> {
  data: Item[]
  timestamp: string
}

export const stamped = <Item>(data: Item[]): Stamped<Item> => ({ data, timestamp: String(Date.now()) })
