import { LeagueRuleError } from './LeagueRuleError'
import type { League } from './types'

/** How a league stands in the directory; a password or a note that isn't there stays as it is. */
export interface Listing {
  /** "private" ones ask for the password; null takes the league out of the directory. */
  readonly type: 'open' | 'private' | null
  readonly password?: string | undefined
  readonly note?: string | undefined
  readonly isForWinners: boolean
}

const LONGEST_NOTE = 500

export const isListed = ({ password, settings, type }: League) =>
  type === 'public' ? password === null : Boolean(settings.publishType)

/** Whoever finds an open league in the directory needs no password. */
export const asksForPassword = ({ password, settings }: League) =>
  password !== null && settings.publishType !== 'open'

export const checkPassword = (password: string) => {
  if (/^[a-z\d]{1,20}$/i.test(password)) return password
  throw new LeagueRuleError('leaguePassword', 'Use 1 to 20 letters and numbers.')
}

export const publish = (league: League, { isForWinners, note, password, type }: Listing) => {
  if (league.isDrafted && type) {
    throw new LeagueRuleError('leagueDrafted', 'Nobody can join a league after its draft.')
  }
  if (password !== undefined) checkPassword(password)
  if ((note?.length ?? 0) > LONGEST_NOTE) {
    throw new LeagueRuleError('publishNote', `Use at most ${LONGEST_NOTE} characters for the note.`)
  }
  league.password = password ?? league.password
  league.settings = {
    ...league.settings,
    publishNote: note ?? league.settings.publishNote,
    publishType: type ?? '',
    winnersLeague: isForWinners ? '1' : '0',
  }
}
