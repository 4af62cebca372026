/** One encoded frame or piece of sound. */
export interface Chunk {
  /** In ms from the start. */
  readonly at: number
  /** Base64. */
  readonly data: string
  readonly isKey: boolean
}

export interface Track {
  readonly chunks: readonly Chunk[]
  /** Configuration for the decoder, in base64; "" if there is none. */
  readonly setUp: string
}

interface Film {
  readonly width: number
  readonly height: number
  readonly seconds: number
  readonly picture: Track
  readonly sound: Track
}

type Content = Buffer | string | number | readonly Buffer[]

const integer = (value: number, length = 4) => {
  const bytes = Buffer.alloc(length)
  bytes.writeUIntBE(value, 0, length)
  return bytes
}

const decimal = (value: number) => {
  const bytes = Buffer.alloc(8)
  bytes.writeDoubleBE(value)
  return bytes
}

const bytesOf = (content: Content) => {
  if (typeof content === 'number') return integer(content)
  if (typeof content === 'string') return Buffer.from(content)
  return Buffer.isBuffer(content) ? content : Buffer.concat(content)
}

/** One element of the file: its id, its length in four bytes, and its content. */
const element = (id: number, content: Content) => {
  const bytes = bytesOf(content)
  const idLength = Math.ceil(id.toString(16).length / 2)
  return Buffer.concat([integer(id, idLength), integer(0x1000_0000 + bytes.length), bytes])
}

const PICTURE = 1
const SOUND = 2

const HEADER = element(0x1a45dfa3, [
  element(0x4286, 1), // EBMLVersion
  element(0x42f7, 1), // EBMLReadVersion
  element(0x42f2, 4), // EBMLMaxIDLength
  element(0x42f3, 8), // EBMLMaxSizeLength
  element(0x4282, 'webm'), // DocType
  element(0x4287, 4), // DocTypeVersion
  element(0x4285, 2), // DocTypeReadVersion
])

const infoOf = ({ seconds }: Film) =>
  element(0x1549a966, [
    element(0x2ad7b1, 1_000_000), // TimestampScale: milliseconds
    element(0x4489, decimal(seconds * 1000)), // Duration
    element(0x4d80, 'scripts/videos'), // MuxingApp
    element(0x5741, 'scripts/videos'), // WritingApp
  ])

const tracksOf = ({ height, sound, width }: Film) =>
  element(0x1654ae6b, [
    element(0xae, [
      element(0xd7, PICTURE), // TrackNumber
      element(0x73c5, PICTURE), // TrackUID
      element(0x83, 1), // TrackType
      element(0x86, 'V_VP9'), // CodecID
      element(0xe0, [element(0xb0, width), element(0xba, height)]),
    ]),
    element(0xae, [
      element(0xd7, SOUND),
      element(0x73c5, SOUND),
      element(0x83, 2),
      element(0x86, 'A_OPUS'),
      element(0x56bb, 80_000_000), // SeekPreRoll
      element(0x63a2, Buffer.from(sound.setUp, 'base64')), // CodecPrivate
      element(0xe1, [element(0xb5, decimal(48_000)), element(0x9f, 1)]),
    ]),
  ])

interface Block extends Chunk {
  readonly track: number
}

const blockOf = ({ at, data, isKey, track }: Block, start: number) => {
  const place = integer(Math.round(at - start), 2)
  const head = [integer(0x80 + track, 1), place, integer(isKey ? 0x80 : 0, 1)]
  return element(0xa3, [...head, Buffer.from(data, 'base64')])
}

/** Each cluster starts with a key frame, so that video players can seek to it. */
const clustersOf = ({ picture, sound }: Film) => {
  const blocks = [
    ...picture.chunks.map((chunk): Block => ({ ...chunk, track: PICTURE })),
    ...sound.chunks.map((chunk): Block => ({ ...chunk, track: SOUND })),
  ].sort((one, other) => one.at - other.at || one.track - other.track)
  const starts = picture.chunks.filter(({ isKey }) => isKey).map(({ at }) => Math.round(at))
  return starts.map((start, index) => {
    const end = starts[index + 1] ?? Number.POSITIVE_INFINITY
    const own = blocks.filter(({ at }) => at >= start && at < end)
    const bytes = element(0x1f43b675, [
      element(0xe7, start),
      ...own.map((block) => blockOf(block, start)),
    ])
    return { bytes, start }
  })
}

/** The list of positions for seeking. Its length doesn't depend on the positions. */
const cuesOf = (clusters: ReturnType<typeof clustersOf>, firstPlace: number) => {
  let place = firstPlace
  const points = clusters.map(({ bytes, start }) => {
    const point = element(0xbb, [
      element(0xb3, start), // CueTime
      element(0xb7, [element(0xf7, PICTURE), element(0xf1, place)]), // track and position
    ])
    place += bytes.length
    return point
  })
  return element(0x1c53bb6b, points)
}

/** Writes a WebM file that states its duration and lets video players seek. */
export const writeWebm = (film: Film): Buffer => {
  const head = Buffer.concat([infoOf(film), tracksOf(film)])
  const clusters = clustersOf(film)
  const cues = cuesOf(clusters, head.length + cuesOf(clusters, 0).length)
  const segment = [head, cues, ...clusters.map(({ bytes }) => bytes)]
  return Buffer.concat([HEADER, element(0x18538067, segment)])
}
