import { leagueSite } from '../environment/hosts'

/** Pages of the league's website. */
export const UNIVERSAL_LINKS = {
  SCORES: `${leagueSite}/scores`,
  STANDINGS: `${leagueSite}/standings/`,
  NEWS: `${leagueSite}/news`,
  VIDEOS: `${leagueSite}/videos`,
} as const

/** Matches complete http and https addresses. */
export const VALID_URL_REGEX = /^https?:\/\/[^ "]+$/
