/** The palette's green, sky blue and orange are too pale for words on white. */
export const wordColors = { green: '#1A7F45', blue: '#3B5998', orange: '#B25900' }
