import { isLeaguePreDraft } from '@/domain/league/roles'
import type { VuzazadLeague } from '@/domain/league/types'

export const DRAFTED = 'This can only be changed before the draft.'

const BARRED = { enabled: false, subtitle: DRAFTED } as const

/** Properties for a field that can only be changed before the draft. After that, it is disabled. */
export const untilDraft = (league: VuzazadLeague) => (isLeaguePreDraft({ league }) ? {} : BARRED)
