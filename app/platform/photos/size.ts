/** The longer side of a photo. Identity cards stay readable, and a photo has about 300 kB. */
const LONGEST_SIDE = 1600

/** The quality of the JPEG, from 0 to 1. */
export const QUALITY = 0.5

interface Size {
  width: number
  height: number
}

/** The size of a photo that is sent. Small pictures keep theirs. */
export function fit({ width, height }: Size): Size {
  const scale = Math.min(1, LONGEST_SIDE / Math.max(width, height))
  return { width: Math.round(width * scale), height: Math.round(height * scale) }
}

/** The file name with the ending of a JPEG, which every photo is converted to. */
export const nameOf = (file: string) => `${file.replace(/^.*[/]|[.][^./]*$/g, '') || 'photo'}.jpg`
