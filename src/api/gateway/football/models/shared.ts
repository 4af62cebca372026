import { defineModel } from '../../defineModel'

// Codes that many records and requests share.
export const POSITION =
  'BB|C|CB|DB|DE|DG|DL|DT|E|EDGE|FB|FL|FS|G|H|HB|ILB|K|KOR|KR|LB|LS|MLB|NB|NG|NT|OE|OG|OL|OLB|OT|P|PK|PR|QB|RB|S|SAF|SS|T|TB|TE|WB|WR'
export const POSITION_GROUP = 'DB|DL|LB|OL|QB|RB|SPEC|TE|WR'
export const PERSON_ROLE = 'ARB|COA|PLY'
export const PERSON_STATUS =
  'ACT|CUT|DEV|EXE|INA|NON|NWT|PUP|RES|RET|RFA|RSN|RSR|SUS|TRC|TRD|TRL|TRT|UDF|UFA'
export const SEASON_TYPE = 'PRE|REG|PRO|POST'
/** The same values in the order that requests use. */
export const SEASON_TYPE_ASKED = 'PRE|REG|POST|PRO'
export const SORT_ORDER = 'ASC|DESC'
export const WEEK_TYPE = 'HOF|PRE|REG|WC|DIV|CONF|PRO|SB'

// Many records have exactly these members.
export const PERSON_SUMMARY = 'id firstName commonFirstName lastName displayName vextId headshot'
export const CLUB_SUMMARY = 'id currentLogo fullName'

export const shared = defineModel({
  PageToken: 'limit token',
  ModelError: 'id message',
  InjuryReportByGameHomePerson: PERSON_SUMMARY,
  InjuryReportByGameAwayTeam: CLUB_SUMMARY,
  PersonGameStatsTeam: CLUB_SUMMARY,
})
