/**
 * Holds the league's fixed table of clubs and flattens it into `CLUBS`, the list that other code
 * reads. The table is nested by conference and division, so a row doesn't repeat them;
 * `divisionClubs` adds both when it turns a row into a `ClubIdentity`. All of this runs once, when
 * the module loads, and the result is typed as read-only.
 */
export interface ClubIdentity {
  readonly abbreviation: string
  readonly location: string
  readonly nickName: string
  readonly stadium: string
  readonly colors: { readonly primary: string; readonly secondary: string }
  readonly conference: 'Atlantic' | 'Pacific'
  readonly division: 'North' | 'East' | 'South' | 'West'
}

/**
 * The position alone gives a value its meaning. All six are strings, so the compiler accepts a row
 * whose location and nickname, or whose two colors, are swapped.
 */
type Row = readonly [
  abbreviation: string,
  location: string,
  nickName: string,
  stadium: string,
  primary: string,
  secondary: string,
]

/**
 * The `Record` types make the compiler demand both conferences and all four divisions, but not the
 * number of clubs in each or that abbreviations differ. Games and players refer to clubs by
 * abbreviation, so each must stay unique.
 */
const CONFERENCES: Record<
  ClubIdentity['conference'],
  Record<ClubIdentity['division'], readonly Row[]>
> = {
  Atlantic: {
    North: [
      ['MRB', 'Marrowby', 'Ferrymen', 'Ferry Landing', '#0F5257', '#F2D6A2'],
      ['QLH', 'Quillhaven', 'Lamplighters', 'Wick Street Grounds', '#3B2C59', '#F7C948'],
      ['TWK', 'Tarnwick', 'Stoats', 'Tarnwick Common', '#7A4B2A', '#F4EDE1'],
      ['OSB', 'Ostrel Bay', 'Puffins', 'Lighthouse Bowl', '#14213D', '#F0803C'],
    ],
    East: [
      ['BRC', 'Bramblecote', 'Beekeepers', 'The Apiary', '#2B2B2B', '#E9B824'],
      ['SLM', 'Saltmere', 'Foghorns', 'Breakwater Field', '#51687A', '#E4572E'],
      ['PNB', 'Pennybrook', 'Tinkers', 'Copper Kettle Park', '#9A4F2C', '#BFD7D5'],
      ['LKH', 'Larkholm', 'Kittiwakes', 'Cliffside Stadium', '#2F5DA8', '#D7DEE6'],
    ],
    South: [
      ['VEL', 'Velmora', 'Caracals', 'Velmora Sands', '#A63D2F', '#E8C9A0'],
      ['DNM', 'Dunmarsh', 'Mudlarks', 'Tidewater Field', '#4F5D2F', '#C8B58A'],
      ['CRL', 'Coralyn', 'Sandpipers', 'Shoreline Park', '#0D8A8A', '#F6B89E'],
      ['HZF', 'Hazelford', 'Scarecrows', 'Long Acre', '#6B4E16', '#9CC04D'],
    ],
    West: [
      ['IRV', 'Ironvale', 'Millwrights', 'The Waterwheel', '#3A4750', '#A3C9E2'],
      ['CPR', 'Copper Ridge', 'Marmots', 'Ridgeline Stadium', '#8C3B1F', '#F3C677'],
      ['GRS', 'Gristow', 'Grindstones', 'Gristow Mill Field', '#5C5470', '#DBD8E3'],
      ['WXM', 'Wexmoor', 'Bellringers', 'Belfry Park', '#741B47', '#D9B44A'],
    ],
  },
  Pacific: {
    North: [
      ['FRH', 'Frostholm', 'Narwhals', 'Floe Arena', '#1B4965', '#BEE9E8'],
      ['JNF', 'Juniper Falls', 'Muskoxen', 'Juniper Bowl', '#264027', '#D8C3A5'],
      ['KST', 'Kestrin', 'Ibex', 'Switchback Stadium', '#62466B', '#F2F0D5'],
      ['NTH', 'Northolme', 'Nightjars', 'Duskfield', '#221D3A', '#B892D8'],
    ],
    East: [
      ['EMB', 'Emberlyn', 'Cinders', 'The Hearth', '#B3271E', '#4A4A4A'],
      ['YRG', 'Yarrowgate', 'Tollkeepers', 'Turnpike Field', '#1E6B52', '#EFD780'],
      ['THB', 'Thornabel', 'Weathervanes', 'Crosswind Park', '#2A7F9E', '#F25F5C'],
      ['OKM', 'Oakmantle', 'Drummers', 'Old Oak Stadium', '#6D2E2E', '#8FB996'],
    ],
    South: [
      ['SRF', 'Sirocco Flats', 'Kites', 'Updraft Field', '#D1495B', '#30638E'],
      ['PTA', 'Port Ansel', 'Gannets', 'Harbor Wall', '#12355B', '#FFE066'],
      ['MRK', 'Mirabeck', 'Pangolins', 'Mirabeck Gardens', '#80611D', '#D9E4DD'],
      ['DSW', 'Dustwater', 'Tapirs', 'Oasis Bowl', '#44344F', '#E6A57E'],
    ],
    West: [
      ['UMB', 'Umberlake', 'Lodestars', 'Polaris Park', '#0B3954', '#C7F464'],
      ['GLR', 'Galerock', 'Longbows', 'Archers Green', '#2E5E3E', '#E07A5F'],
      ['INK', 'Inkwell Bay', 'Cormorants', 'Blotter Field', '#101D42', '#56C5B8'],
      ['WRN', 'Wrenfield', 'Wayfarers', 'Milestone Stadium', '#9C5C14', '#314E52'],
    ],
  },
}

/**
 * Names the tuple's parts and groups the two colors. The first row of Atlantic North becomes `MRB`
 * with `colors.primary` "#0F5257", conference "Atlantic" and division "North".
 */
const divisionClubs = (
  conference: ClubIdentity['conference'],
  division: ClubIdentity['division'],
): ClubIdentity[] =>
  CONFERENCES[conference][division].map(
    ([abbreviation, location, nickName, stadium, primary, secondary]) => ({
      abbreviation,
      location,
      nickName,
      stadium,
      colors: { primary, secondary },
      conference,
      division,
    }),
  )

/**
 * The order is spelled out here instead of taken from the table's keys: conference, then division,
 * then row. With four clubs in each division, `MRB` is at index 0, `BRC` at 4 and `FRH`, the first
 * Pacific club, at 16.
 */
export const CLUBS: readonly ClubIdentity[] = (['Atlantic', 'Pacific'] as const).flatMap(
  (conference) =>
    (['North', 'East', 'South', 'West'] as const).flatMap((division) =>
      divisionClubs(conference, division),
    ),
)
