/** Text colours for a white background, where the green, blue and orange of `Colors` are too pale. */
export const textColors = { green: '#1A7F45', blue: '#3B5998', orange: '#B25900' }
