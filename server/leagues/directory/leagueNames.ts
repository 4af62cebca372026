/*
 * Combines word lists into league names and holds the notes that commissioners and applicants
 * write. `leagueNames` pairs each beginning with each ending, drops names that are too long and
 * shuffles the rest by seed. `fanLeagues.ts` deals the result out to its rows, so the length of
 * the list decides how many names a row can go through before it repeats one.
 */
import { createRandom } from '../../season/random'

/**
 * A beginning of two words must also be in `PAIRS`, or it is split into two beginnings. Listing
 * one twice would give the same name twice, and two rows could then show it together.
 */
const BEGINNINGS = `
  Backyard Basement Big Sky Blue Collar Bonfire Brickyard Campfire Cornfield Corner Booth Crosstown
  Driveway Evergreen Fairground Fireside Foghorn Front Porch Garage Gravel Road Harbor Hilltop
  Homestead Kitchen Table Lakeside Last Call Lighthouse Main Street Midnight Monday Night Mountain
  Night Shift Northside Old School Orchard Parking Lot Pinewood Prairie Quarry Rainy Day Redwood
  Riverside Rooftop Rush Hour Saltwater Second Shift Sidewalk Snow Day South Fork Sunday Sunrise
  Thursday Tin Roof Treehouse Uptown Valley Weekend West End Windy City Woodshed`

/**
 * These are split at white space, so an ending can only be a single word.
 */
const ENDINGS = `
  Blitz Bowl Brawl Circle Classic Club Crew Cup Drive Eleven Football Gang Huddle Kings Legends
  League Line Rivals Rumble Scrum Society Squad Union`

/** Matches one beginning: one of these pairs of words, or a single word. */
const PAIRS =
  /Big Sky|Blue Collar|Corner Booth|Front Porch|Gravel Road|Kitchen Table|Last Call|Main Street|Monday Night|Night Shift|Old School|Parking Lot|Rainy Day|Rush Hour|Second Shift|Snow Day|South Fork|Tin Roof|West End|Windy City|\S+/g

/**
 * In characters, with spaces: “Kitchen Table League” has exactly 20 and stays, while “Kitchen
 * Table Classic” has 21 and is dropped.
 */
const LONGEST = 20

/** All possible league names, in random order. */
export const leagueNames = (seed: number): readonly string[] => {
  // Without `trim`, the line break at the start would add an empty ending.
  const endings = ENDINGS.trim().split(/\s+/)
  // `PAIRS` expects one space between its words, so line breaks become spaces first. Pairs stand
  // before `\S+` in the pattern and are therefore tried first: “Monday Night Mountain” gives
  // “Monday Night” and “Mountain”. The 58 beginnings and 23 endings make 1334 names, of which 1327
  // are short enough.
  const names = (BEGINNINGS.replaceAll(/\s+/g, ' ').match(PAIRS) ?? []).flatMap((beginning) =>
    endings.map((ending) => `${beginning} ${ending}`),
  )
  return createRandom(seed, 'league names').shuffle(names.filter((name) => name.length <= LONGEST))
}

/** Commissioners' notes below the names of their leagues. */
export const NOTES = {
  open: [
    'Just for fun. All we ask is that you set your lineup every week.',
    'This is our first season together. Beginners welcome!',
    'We lost two managers to a newborn and a boat. Come take their place.',
    'Friendly trash talk, quick trades, no hard feelings.',
    'Active managers only, please. We’ve all seen leagues die in Week 9.',
    'Half of us are in other time zones, so late replies are fine.',
    'No money, no stress. The winner picks next year’s draft snacks.',
    'We play to the last week, even when we’re out of it.',
    'Looking for managers who answer trade offers.',
    'Old friends with open spots. You’ll get the jokes by Week 3.',
  ],
  private: [
    'We’ve played together for years. Tell me a little about yourself.',
    'Tell me how long you’ve played and which team you suffer with.',
    'I pick new managers myself, so no one disappears by Thanksgiving.',
    'Competitive league. Tell me why you won’t forget your lineup.',
    'Mostly family and neighbors. Say hello, and you’re probably in.',
  ],
} as const

/** What invented managers write when they apply to a league. */
export const APPLICANTS_NOTES = [
  'I’ve played for nine years and never missed a lineup. My last league just folded.',
  'New in town and looking for people to talk football with.',
  'I promise to answer trade offers, even the bad ones.',
  'I came in second twice. This could be my year.',
  'My brother says I’m too competitive for his league.',
  'First season for me, but I’ve done my homework.',
  'I work nights, so I’m always awake for the waivers.',
  'I won’t pick a kicker before the last round.',
  'A quiet manager who sets a lineup every week.',
  'Looking for a league that plays until the last week.',
] as const
