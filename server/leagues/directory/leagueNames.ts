import { createRandom } from '../../season/random'

const BEGINNINGS = `
  Backyard Basement Big Sky Blue Collar Bonfire Brickyard Campfire Cornfield Corner Booth Crosstown
  Driveway Evergreen Fairground Fireside Foghorn Front Porch Garage Gravel Road Harbor Hilltop
  Homestead Kitchen Table Lakeside Last Call Lighthouse Main Street Midnight Monday Night Mountain
  Night Shift Northside Old School Orchard Parking Lot Pinewood Prairie Quarry Rainy Day Redwood
  Riverside Rooftop Rush Hour Saltwater Second Shift Sidewalk Snow Day South Fork Sunday Sunrise
  Thursday Tin Roof Treehouse Uptown Valley Weekend West End Windy City Woodshed`

const ENDINGS = `
  Blitz Bowl Brawl Circle Classic Club Crew Cup Drive Eleven Football Gang Huddle Kings Legends
  League Line Rivals Rumble Scrum Society Squad Union`

/** Two words that belong together. */
const PAIRS =
  /Big Sky|Blue Collar|Corner Booth|Front Porch|Gravel Road|Kitchen Table|Last Call|Main Street|Monday Night|Night Shift|Old School|Parking Lot|Rainy Day|Rush Hour|Second Shift|Snow Day|South Fork|Tin Roof|West End|Windy City|\S+/g

const LONGEST = 20

/** Every name that a league can have, each once. */
export const leagueNames = (seed: number): readonly string[] => {
  const endings = ENDINGS.trim().split(/\s+/)
  const names = (BEGINNINGS.replaceAll(/\s+/g, ' ').match(PAIRS) ?? []).flatMap((beginning) =>
    endings.map((ending) => `${beginning} ${ending}`),
  )
  return createRandom(seed, 'league names').shuffle(names.filter((name) => name.length <= LONGEST))
}

/** What commissioners write below their league's name. */
export const NOTES = {
  open: [
    'Just for fun. Set your lineup every week, that is all we ask.',
    'First season together. Beginners are very welcome.',
    'We lost two managers to a newborn and a boat. Come and take their place.',
    'Friendly trash talk, quick trades, no hard feelings.',
    'Active managers only, please. We all know the league that dies in week nine.',
    'Half of us are in other time zones, so nobody minds a late answer.',
    'No money, no stress. The winner picks next year’s draft snacks.',
    'We play to the last week, also when we are out of it.',
    'Looking for people who answer trade offers.',
    'Old friends with free seats. You will know the jokes by week three.',
  ],
  private: [
    'We have played together for years. Tell me a little about yourself.',
    'Write me how long you have played and which team you suffer with.',
    'I choose new managers myself, so that nobody disappears by Thanksgiving.',
    'Competitive league. Tell me why you won’t forget your lineup.',
    'Mostly family and neighbors. Say hello, and you will likely be in.',
  ],
} as const
