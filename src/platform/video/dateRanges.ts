/** A time range in a live playlist, such as a program. */
export interface DateRange {
  readonly attributes: Readonly<Record<string, string>>
  readonly id: string
  /** In ms since 1970. */
  readonly start: number
}

const TAG = '#EXT-X-DATERANGE:'
const ATTRIBUTES = /([A-Z0-9-]+)=(?:"([^"]*)"|([^,]*))/g

/** The attributes of a playlist's tag. */
export const readAttributes = (line: string): Readonly<Record<string, string>> =>
  Object.fromEntries(
    [...line.slice(line.indexOf(':') + 1).matchAll(ATTRIBUTES)].map(([, name, quoted, plain]) => [
      name,
      quoted ?? plain ?? '',
    ]),
  )

const readTag = (line: string): DateRange => {
  const attributes = readAttributes(line)
  const { ID: id = '', 'START-DATE': start = '' } = attributes
  return { attributes, id, start: Date.parse(start) }
}

export const readDateRanges = (playlist: string): readonly DateRange[] =>
  playlist
    .split(/\r?\n/)
    .filter((line) => line.startsWith(TAG))
    .map(readTag)

/** The first stream in a playlist of several qualities; `undefined` if the playlist is a stream. */
export const findStream = (playlist: string, address: string): string | undefined => {
  if (!playlist.includes('#EXT-X-STREAM-INF')) return undefined
  const stream = playlist.split(/\r?\n/).find((line) => line !== '' && !line.startsWith('#'))
  return stream && new URL(stream, address).href
}

/** Reports the current range when playback starts, and whenever it enters another one. */
export class DateRangeFollower {
  private told: DateRange | undefined

  constructor(private readonly tell: (range: DateRange) => void) {}

  /** Call this when another stream begins. */
  forget(): void {
    this.told = undefined
  }

  follow(ranges: readonly DateRange[], now: number): void {
    const present = ranges
      .filter(({ start }) => start <= now)
      .reduce<DateRange | undefined>(
        (latest, range) => (latest && latest.start > range.start ? latest : range),
        undefined,
      )
    if (!present || present.id === this.told?.id) return
    this.told = present
    this.tell(present)
  }
}
