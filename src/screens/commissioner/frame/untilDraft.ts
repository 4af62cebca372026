import { isLeaguePreDraft } from '@/domain/league/roles'
import type { VuzazadLeague } from '@/domain/league/types'

export const DRAFTED = 'This can only be changed before the draft.'

const BARRED = { enabled: false, subtitle: DRAFTED } as const

/** Properties of a field that can't be changed after the draft: it is disabled then, and says why. */
export const untilDraft = (league: VuzazadLeague) => (isLeaguePreDraft({ league }) ? {} : BARRED)
