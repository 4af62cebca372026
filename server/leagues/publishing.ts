import { LeagueRuleError } from './LeagueRuleError'
import type { League } from './types'

/** The league's entry in the directory. A missing password or note stays unchanged. */
export interface Listing {
  /** "private" leagues require their password; null removes the league from the directory. */
  readonly type: 'open' | 'private' | null
  readonly password?: string | undefined
  readonly note?: string | undefined
  readonly isForWinners: boolean
}

const LONGEST_NOTE = 500

export const isListed = ({ password, settings, type }: League) =>
  type === 'public' ? password === null : Boolean(settings.publishType)

/** Open leagues don't require their password until they have drafted. */
export const asksForPassword = ({ isDrafted, password, settings }: League) =>
  password !== null && (isDrafted || settings.publishType !== 'open')

/** Returns the password without the spaces around it, which come along when a text is pasted. */
export const checkPassword = (password: string) => {
  const trimmed = password.trim()
  if (/^[a-z\d]{1,20}$/i.test(trimmed)) return trimmed
  throw new LeagueRuleError('leaguePassword', 'Use 1 to 20 letters and numbers.')
}

export const publish = (
  league: League,
  { isForWinners, note, password, type }: Listing,
  now: number,
) => {
  if (league.isDrafted && type) {
    throw new LeagueRuleError(
      'leagueDrafted',
      'This league has already drafted, so no one else can join.',
    )
  }
  const nextPassword = password === undefined ? league.password : checkPassword(password)
  if ((note?.length ?? 0) > LONGEST_NOTE) {
    throw new LeagueRuleError('publishNote', `Use up to ${LONGEST_NOTE} characters for your note.`)
  }
  league.password = nextPassword
  league.fansSince = type && !league.hasDraftBegun ? (league.fansSince ?? now) : null
  league.settings = {
    ...league.settings,
    publishNote: note ?? league.settings.publishNote,
    publishType: type ?? '',
    winnersLeague: isForWinners ? '1' : '0',
  }
}
