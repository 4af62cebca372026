/** The parts of the dashboard, in their order on a phone. */
export const SECTIONS = ['Waivers', 'Trades', 'Lineup'] as const

export type Section = (typeof SECTIONS)[number]

/** Where the sections begin, as far as they have been measured. */
export interface Places {
  /** Of the first section, below the page's top. */
  readonly start: number | undefined
  /** Below that. */
  readonly offsets: Readonly<Partial<Record<Section, number>>>
}

// Beyond any page.
const FAR = 99_999

const isKnown = (place: number | undefined) => place !== undefined

/** How far the page has to be scrolled for a section; undefined while nobody knows. */
export const getPlace = ({ offsets, start }: Places, section: Section) => {
  const offset = offsets[section]
  // A page scrolls by whole pixels, and would stop just before the section.
  return start === undefined || offset === undefined ? undefined : Math.floor(start + offset)
}

export const areAllKnown = ({ offsets, start }: Places) =>
  isKnown(start) && SECTIONS.every((section) => isKnown(offsets[section]))

/**
 * From where to where a section is the one at the top of the window. The first one is so from
 * above the page on, as when it is pulled down, and the last one to the end.
 */
export const getRange = (places: Places, section: Section) => {
  const index = SECTIONS.indexOf(section)
  const next = SECTIONS[index + 1]
  const begin = getPlace(places, section)
  const end = next ? getPlace(places, next) : FAR
  if (begin === undefined || end === undefined || end <= begin) return undefined
  return [index === 0 ? -FAR : begin, end] as const
}
