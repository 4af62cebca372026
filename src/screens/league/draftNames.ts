import type { TextKey } from '@/i18n/TextKey'

const TYPES = 'leagueStandingsScreen.vuzazadDraftStatus'

/** Names of draft types, by the values in the league's settings. */
export const draftTypeDisplayNameEnum: Readonly<Record<string, TextKey>> = {
  live: `${TYPES}.live`,
  auto: `${TYPES}.auto`,
  offline: `${TYPES}.offline`,
}

/** Names of draft formats, by the values in the league's settings. */
export const draftFormatDisplayNameEnum: Readonly<Record<string, string>> = {
  auction: 'Salary Cap',
  standard: 'Standard',
}
