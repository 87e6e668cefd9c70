/** A bank that takes transfers. */
export interface Bank {
  _id: string
  name: string
}
