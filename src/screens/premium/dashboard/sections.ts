/** The dashboard's sections, in their order on phones. */
export const SECTIONS = ['Waivers', 'Trades', 'Lineup'] as const

export type Section = (typeof SECTIONS)[number]

/** Where the sections are, as far as they have been measured. */
export interface Places {
  /** From the top of the page to the first section. */
  readonly start: number | undefined
  /** From the first section to each section. */
  readonly offsets: Readonly<Partial<Record<Section, number>>>
}

// Longer than any page.
const FAR = 99_999

const isKnown = (place: number | undefined) => place !== undefined

/** The scroll offset of a section; `undefined` until it has been measured. */
export const getPlace = ({ offsets, start }: Places, section: Section) => {
  const offset = offsets[section]
  // Rounded down, since pages scroll by whole pixels and would stop just before the section.
  return start === undefined || offset === undefined ? undefined : Math.floor(start + offset)
}

export const areAllKnown = ({ offsets, start }: Places) =>
  isKnown(start) && SECTIONS.every((section) => isKnown(offsets[section]))

/**
 * The scroll offsets between which a section is at the top of the window. The first section's range
 * also covers the header above it, and a page that is pulled down. The last section's range never
 * ends.
 */
export const getRange = (places: Places, section: Section) => {
  const index = SECTIONS.indexOf(section)
  const next = SECTIONS[index + 1]
  const begin = getPlace(places, section)
  const end = next ? getPlace(places, next) : FAR
  if (begin === undefined || end === undefined || end <= begin) return undefined
  return [index === 0 ? -FAR : begin, end] as const
}
