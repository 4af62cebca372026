/** A program or another span of time that a live playlist names. */
export interface DateRange {
  readonly attributes: Readonly<Record<string, string>>
  readonly id: string
  /** In milliseconds since 1970. */
  readonly start: number
}

const TAG = '#EXT-X-DATERANGE:'
const ATTRIBUTES = /([A-Z0-9-]+)=(?:"([^"]*)"|([^,]*))/g

/** What a tag of a playlist says, by the names that it has for it. */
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

/** The first stream that a playlist of several qualities names; undefined for a stream itself. */
export const findStream = (playlist: string, address: string): string | undefined => {
  if (!playlist.includes('#EXT-X-STREAM-INF')) return undefined
  const stream = playlist.split(/\r?\n/).find((line) => line !== '' && !line.startsWith('#'))
  return stream && new URL(stream, address).href
}

/** Tells of each span once, when the picture has come to it or begins within it. */
export class DateRangeFollower {
  private told: DateRange | undefined

  constructor(private readonly tell: (range: DateRange) => void) {}

  /** Another stream begins. */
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
