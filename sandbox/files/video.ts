/** Macroblocks, each of 16 × 16 points. */
const BLOCKS = { across: 16, down: 9 }
const [WIDTH, HEIGHT] = [16 * BLOCKS.across, 16 * BLOCKS.down]

/** Milliseconds that each colour stays. */
const PERIOD = 500

/** Brightness, blue and red difference. */
const COLOURS = [
  [96, 140, 150],
  [120, 105, 165],
  [190, 112, 138],
  [130, 110, 118],
] as const

const bytes = (hex: string) => Buffer.from(hex.replaceAll(' ', ''), 'hex')

/** Baseline profile, the size above, and every picture stands alone. */
const SEQUENCE = bytes('67 42c01e dc101390')
const PICTURE = bytes('68 ce3880')

/** The start of a picture up to its first macroblock. Two neighbours have to differ in their number. */
const OPENINGS = [bytes('65 88848680'), bytes('65 888221a0')] as const
const NEXT_BLOCK = bytes('0d00')
const END = bytes('80')

/** A still picture in H.264, whose macroblocks carry their points uncompressed. */
function frame([luma, blue, red]: (typeof COLOURS)[number], index: number) {
  const block = Buffer.concat([Buffer.alloc(256, luma), Buffer.alloc(64, blue), Buffer.alloc(64, red)])
  const others = Array.from({ length: BLOCKS.across * BLOCKS.down - 1 }, () => [NEXT_BLOCK, block]).flat()
  return sized(u32, OPENINGS[index % 2 ? 1 : 0], block, ...others, END)
}

const u16 = (value: number) => bytes(value.toString(16).padStart(4, '0'))
const u32 = (value: number) => bytes(value.toString(16).padStart(8, '0'))
const zeros = (count: number) => Buffer.alloc(count)

function sized(size: (length: number) => Buffer, ...parts: Buffer[]) {
  const content = Buffer.concat(parts)
  return Buffer.concat([size(content.length), content])
}

const box = (type: string, ...parts: Buffer[]) => sized(length => u32(length + 4), Buffer.from(type), ...parts)

/** A box with a version and flags. */
const fullBox = (type: string, ...parts: Buffer[]) => box(type, zeros(4), ...parts)

const MATRIX = Buffer.concat([0x10000, 0, 0, 0, 0x10000, 0, 0, 0, 0x40000000].map(u32))

const description = box(
  'avc1',
  zeros(6),
  u16(1),
  zeros(16),
  u16(WIDTH),
  u16(HEIGHT),
  bytes('00480000 00480000 00000000 0001'),
  zeros(32),
  bytes('0018 ffff'),
  box('avcC', bytes('01 42c01e ff e1'), sized(u16, SEQUENCE), bytes('01'), sized(u16, PICTURE)),
)

function movie(frames: Buffer[], firstFrameAt: number) {
  const duration = u32(frames.length * PERIOD)
  const samples = box(
    'stbl',
    fullBox('stsd', u32(1), description),
    fullBox('stts', u32(1), u32(frames.length), u32(PERIOD)),
    fullBox('stsc', u32(1), u32(1), u32(frames.length), u32(1)),
    fullBox('stsz', u32(0), u32(frames.length), ...frames.map(({ length }) => u32(length))),
    fullBox('stco', u32(1), u32(firstFrameAt)),
  )
  const data = box('dinf', fullBox('dref', u32(1), box('url ', bytes('00000001'))))
  const media = box(
    'mdia',
    fullBox('mdhd', zeros(8), u32(1000), duration, bytes('55c4 0000')),
    fullBox('hdlr', zeros(4), Buffer.from('vide'), zeros(13)),
    box('minf', box('vmhd', bytes('00000001'), zeros(8)), data, samples),
  )
  const track = box(
    'tkhd',
    bytes('00000003'),
    zeros(8),
    u32(1),
    zeros(4),
    duration,
    zeros(16),
    MATRIX,
    u32(WIDTH << 16),
    u32(HEIGHT << 16),
  )
  const header = fullBox(
    'mvhd',
    zeros(8),
    u32(1000),
    duration,
    bytes('00010000 0100'),
    zeros(10),
    MATRIX,
    zeros(24),
    u32(2),
  )
  return box('moov', header, box('trak', track, media))
}

/** Two seconds of still colours as an MP4 file, made without an encoder. */
export function colourVideo(): Buffer {
  const frames = COLOURS.map(frame)
  const type = box('ftyp', Buffer.from('isom'), u32(512), Buffer.from('isomavc1mp41'))
  const firstFrameAt = type.length + movie(frames, 0).length + 8
  return Buffer.concat([type, movie(frames, firstFrameAt), box('mdat', ...frames)])
}
