/** The palette's green and sky blue are too pale for words on white. */
export const wordColors = { green: '#1A7F45', blue: '#3B5998' }
