/**
 * Calls back at once and after every change with whether the internet can be reached. Returns the function that ends
 * this.
 */
export type OnReachability = (listener: (isReachable: boolean) => void) => () => void
