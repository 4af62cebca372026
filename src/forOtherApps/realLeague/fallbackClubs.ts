import { cdnStaticDomain } from '@/config/environment/hosts'

const CLUBS = [
  ['BRC', 'Bramblecote', 'Beekeepers', '#2B2B2B', '#E9B824'],
  ['CPR', 'Copper Ridge', 'Marmots', '#8C3B1F', '#F3C677'],
  ['CRL', 'Coralyn', 'Sandpipers', '#0D8A8A', '#F6B89E'],
  ['DNM', 'Dunmarsh', 'Mudlarks', '#4F5D2F', '#C8B58A'],
  ['DSW', 'Dustwater', 'Tapirs', '#44344F', '#E6A57E'],
  ['EMB', 'Emberlyn', 'Cinders', '#B3271E', '#4A4A4A'],
  ['FRH', 'Frostholm', 'Narwhals', '#1B4965', '#BEE9E8'],
  ['GLR', 'Galerock', 'Longbows', '#2E5E3E', '#E07A5F'],
  ['GRS', 'Gristow', 'Grindstones', '#5C5470', '#DBD8E3'],
  ['HZF', 'Hazelford', 'Scarecrows', '#6B4E16', '#9CC04D'],
  ['INK', 'Inkwell Bay', 'Cormorants', '#101D42', '#56C5B8'],
  ['IRV', 'Ironvale', 'Millwrights', '#3A4750', '#A3C9E2'],
  ['JNF', 'Juniper Falls', 'Muskoxen', '#264027', '#D8C3A5'],
  ['KST', 'Kestrin', 'Ibex', '#62466B', '#F2F0D5'],
  ['LKH', 'Larkholm', 'Kittiwakes', '#2F5DA8', '#D7DEE6'],
  ['MRB', 'Marrowby', 'Ferrymen', '#0F5257', '#F2D6A2'],
  ['MRK', 'Mirabeck', 'Pangolins', '#80611D', '#D9E4DD'],
  ['NTH', 'Northolme', 'Nightjars', '#221D3A', '#B892D8'],
  ['OKM', 'Oakmantle', 'Drummers', '#6D2E2E', '#8FB996'],
  ['OSB', 'Ostrel Bay', 'Puffins', '#14213D', '#F0803C'],
  ['PNB', 'Pennybrook', 'Tinkers', '#9A4F2C', '#BFD7D5'],
  ['PTA', 'Port Ansel', 'Gannets', '#12355B', '#FFE066'],
  ['QLH', 'Quillhaven', 'Lamplighters', '#3B2C59', '#F7C948'],
  ['SLM', 'Saltmere', 'Foghorns', '#51687A', '#E4572E'],
  ['SRF', 'Sirocco Flats', 'Kites', '#D1495B', '#30638E'],
  ['THB', 'Thornabel', 'Weathervanes', '#2A7F9E', '#F25F5C'],
  ['TWK', 'Tarnwick', 'Stoats', '#7A4B2A', '#F4EDE1'],
  ['UMB', 'Umberlake', 'Lodestars', '#0B3954', '#C7F464'],
  ['VEL', 'Velmora', 'Caracals', '#A63D2F', '#E8C9A0'],
  ['WRN', 'Wrenfield', 'Wayfarers', '#9C5C14', '#314E52'],
  ['WXM', 'Wexmoor', 'Bellringers', '#741B47', '#D9B44A'],
  ['YRG', 'Yarrowgate', 'Tollkeepers', '#1E6B52', '#EFD780'],
] as const

const clubId = (index: number) =>
  `10040000-2018-4000-8000-${(index + 1).toString(16).padStart(12, '0')}`

/** For an app that can't load the clubs. */
export const FALLBACK_TEAMS_2018 = CLUBS.map(
  ([abbreviation, cityStateRegion, nickName, primaryColor, secondaryColor], index) => ({
    abbreviation,
    cityStateRegion,
    conference: 'conference',
    division: 'division',
    fullName: `${cityStateRegion} ${nickName}`,
    id: clubId(index),
    logoUrl: `${cdnStaticDomain}/static/site/img/logos/500x500/${abbreviation}.png`,
    nickName,
    primaryColor,
    secondaryColor,
  }),
)

/** Not the number of clubs above, which is 32. */
export const TEAMS_COUNT = 35
