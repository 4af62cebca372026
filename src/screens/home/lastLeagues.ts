import { getUserId } from '@/auth/userSelectors'
import { getCountry, getLocalizationByCode } from '@/config/bootstrap/selectors'
import { getPresByProps } from '@/config/bootstrap/sponsors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_HOME_TEAM_REDIRECT } from '@/config/features/features'
import type { LeagueCardData } from '@/domain/league/leagueCards'
import { DOORS_OPEN, isLeaguePostDraft } from '@/domain/league/roles'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { i18nService } from '@/i18n/i18nService'
import { homeActions } from '@/store/actionTypes/home'
import type { LastLeagues } from '@/store/homeSlice'
import { keptView } from '@/store/keptView'
import type { AppThunk, RootState } from '@/store/types'
import { HOUR, MINUTE, WEEK } from '@/util/durations'
import { valueAt } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import type { Home } from './getHome'
import type { HomeCards } from './myLeagues/getLeagueCardData'

// What the app knows of the user's leagues before it has asked anybody.

/** An open app may leave the standings as they are for so long, too. */
const BETWEEN_LOOKS = 10 * MINUTE

/** Where the league wants another first view, or has words of its own for it, the start waits. */
const isHomeFirst = ({ configState }: RootState) =>
  !getPresByProps(getCountry(configState)) &&
  !FeatureService.shared.isKeyEnabled(FEATURE_HOME_TEAM_REDIRECT) &&
  !('homeScreen' in getLocalizationByCode({ configState, i18nCode: i18nService.language() }))

/** When the cards may no longer be true. The season's clock and the device's can differ. */
const endsOf = ({ gameState, leagueState, userState }: RootState, { autopicks }: HomeCards) => {
  const { isLiveGames, nextGameStartTime, serverTime } = gameState.vuzazad ?? {}
  const now = Date.now()
  const after = (moment: number) =>
    now + Math.max(BETWEEN_LOOKS, moment - Number(serverTime ?? now) || 0)
  const drafts = getLeagueTeamsByUserId({ leagueState, userId: getUserId(userState) })
    .filter(({ league }) => !isLeaguePostDraft({ league }) && league.draftDateTime)
    .map(({ league: { draftDateTime, id } }) => [
      id,
      after(Date.parse(draftDateTime ?? '') - DOORS_OPEN),
    ])
  return {
    // Whoever is ready is drafted for by night.
    holdUntil: now + (autopicks.some(({ isReadyToDraft }) => isReadyToDraft) ? HOUR : WEEK),
    ranksHoldUntil: after(isLiveGames ? 0 : Number(nextGameStartTime)),
    draftsHoldUntil: Object.fromEntries(drafts),
  }
}

/** Stores what home shows, for the next start to begin with. */
export const keepLeagues =
  ({ cards, registration }: Pick<Home, 'cards' | 'registration'>): AppThunk =>
  (dispatch, getState) => {
    const state = getState()
    const lastLeagues: LastLeagues = {
      userId: getUserId(state.userState),
      cards,
      registration,
      ...endsOf(state, cards),
    }
    const isKept = isHomeFirst(state) && cards.leagues.length + cards.autopicks.length > 0
    dispatch({ type: homeActions.KEEP_LEAGUES, payload: isKept ? lastLeagues : null })
  }

/** Clears the stored home, so that the next start shows home only once it has loaded. */
export const forgetLeagues = () => ({ type: homeActions.KEEP_LEAGUES, payload: null })

const LEAGUE = {
  isLastSeason: 'boolean',
  isSeasonOver: 'boolean',
  leagueId: 'string',
  leagueName: 'string',
  logoImageUrl: 'string',
  rank: 'number',
  teamImageUrl: 'string',
  teamName: 'string',
} as const satisfies { readonly [Name in keyof LeagueCardData]?: string }

const AUTOPICK = { autopickId: 'string', leagueName: 'string', teamName: 'string' } as const

const areCards = (cards: unknown, fields: Readonly<Record<string, string>>) =>
  Array.isArray(cards) &&
  cards.every((card) =>
    Object.entries(fields).every(([name, type]) => typeof valueAt(card, name) === type),
  )

const hasFooter = ({ footer }: LeagueCardData) =>
  isRecord(footer) && Object.values(footer).every((text) => typeof text === 'string')

/** What lay on the device may come from another version, or be damaged. */
const isWhole = ({ cards }: LastLeagues) =>
  isRecord(cards) &&
  areCards(cards.autopicks, AUTOPICK) &&
  areCards(cards.leagues, LEAGUE) &&
  cards.leagues.every(hasFooter)

/** Takes its line on a card until the league has told more. */
const NOT_KNOWN = { kind: 'note', text: '\u00A0' } as const

const showLeagues = keptView((last: LastLeagues, now: number) => {
  if (!isWhole(last)) return null
  const { cards, draftsHoldUntil, ranksHoldUntil, registration } = last
  const leagues = cards.leagues.map((card) => ({
    ...card,
    // How the playoffs go is asked for anew each time, once the cards stand.
    tag: null,
    rank: now < ranksHoldUntil || card.isSeasonOver ? card.rank : 0,
    footer: now >= Number(valueAt(draftsHoldUntil, card.leagueId)) ? NOT_KNOWN : card.footer,
  }))
  return { cards: { ...cards, leagues }, registration }
})

/** The user's leagues as the last run left them, without what would mislead him by now. */
export const getLastLeagues = ({ homeState, userState }: RootState) => {
  const last = homeState.lastLeagues
  const isOwn = last && last.userId !== '' && last.userId === getUserId(userState)
  const now = Math.floor(Date.now() / MINUTE) * MINUTE
  return isOwn && now < last.holdUntil ? showLeagues(last, now) : null
}
