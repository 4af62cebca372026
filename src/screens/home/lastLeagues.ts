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
import { getUserId } from '@/store/userSelectors'
import { HOUR, MINUTE, WEEK } from '@/util/durations'
import { valueAt } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import type { Home } from './getHome'
import type { HomeCards } from './myLeagues/getLeagueCardData'

// Stores home's league cards, so that the next start can show them before anything has loaded.

/** In ms. Stored ranks and draft dates are shown for at least this long. */
const SHORTEST_LIFE = 10 * MINUTE

/** False if the start shows a sponsor, opens the team, or needs texts from the server for home. */
const isHomeFirst = ({ configState }: RootState) =>
  !getPresByProps(getCountry(configState)) &&
  !FeatureService.shared.isKeyEnabled(FEATURE_HOME_TEAM_REDIRECT) &&
  !('homeScreen' in getLocalizationByCode({ configState, i18nCode: i18nService.language() }))

/** Until when the cards are up to date, by the device's clock. */
const endsOf = ({ gameState, leagueState, userState }: RootState, { autopicks }: HomeCards) => {
  const { isLiveGames, nextGameStartTime, serverTime } = gameState.vuzazad ?? {}
  const now = Date.now()
  const after = (moment: number) =>
    now + Math.max(SHORTEST_LIFE, moment - Number(serverTime ?? now) || 0)
  const drafts = getLeagueTeamsByUserId({ leagueState, userId: getUserId(userState) })
    .filter(({ league }) => !isLeaguePostDraft({ league }) && league.draftDateTime)
    .map(({ league: { draftDateTime, id } }) => [
      id,
      after(Date.parse(draftDateTime ?? '') - DOORS_OPEN),
    ])
  return {
    // Automatic drafts run at night, and put the teams that are ready into leagues.
    holdUntil: now + (autopicks.some(({ isReadyToDraft }) => isReadyToDraft) ? HOUR : WEEK),
    ranksHoldUntil: after(isLiveGames ? 0 : Number(nextGameStartTime)),
    draftsHoldUntil: Object.fromEntries(drafts),
  }
}

/** Stores home's cards for the next start. */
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

/** Clears the stored cards, so that the next start shows home only once it has loaded. */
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

/** Checks the stored data, which may be damaged or from another version of the app. */
const isWhole = ({ cards }: LastLeagues) =>
  isRecord(cards) &&
  areCards(cards.autopicks, AUTOPICK) &&
  areCards(cards.leagues, LEAGUE) &&
  cards.leagues.every(hasFooter)

/** Keeps the space of a card's last line until the data has loaded. */
const NOT_KNOWN = { kind: 'note', text: '\u00A0' } as const

const showLeagues = keptView((last: LastLeagues, now: number) => {
  if (!isWhole(last)) return null
  const { cards, draftsHoldUntil, ranksHoldUntil, registration } = last
  const leagues = cards.leagues.map((card) => ({
    ...card,
    // The tag is the team's status in the playoffs, which loads after the cards at each start.
    tag: null,
    rank: now < ranksHoldUntil || card.isSeasonOver ? card.rank : 0,
    footer: now >= Number(valueAt(draftsHoldUntil, card.leagueId)) ? NOT_KNOWN : card.footer,
  }))
  return { cards: { ...cards, leagues }, registration }
})

/** The stored cards of the user's leagues, without facts that may be out of date. */
export const getLastLeagues = ({ homeState, userState }: RootState) => {
  const last = homeState.lastLeagues
  const isOwn = last && last.userId !== '' && last.userId === getUserId(userState)
  const now = Math.floor(Date.now() / MINUTE) * MINUTE
  return isOwn && now < last.holdUntil ? showLeagues(last, now) : null
}
