/*
 * Turns the matchups of one playoff week into sections by bracket. A view from
 * `createBracketsView` picks the needed slices from the state, settles the league and week, and
 * passes both to `shapeView`, which groups the cards and tells whether the week's data is known.
 * The earlier result is kept inside the view, so a caller has to hold on to one view between calls
 * for unchanged parts to be reused.
 */
import { playoffBracket } from '@/domain/constants'
import { getCurrentWeek } from '@/domain/game/selectors'
import { getLeagueSettingsPlayoffsStartWeek } from '@/domain/league/weekSelectors'
import { getBracketTitle } from '@/domain/matchup/bracketTitles'
import { getCardSides } from '@/domain/matchup/cardSides'
import { getMatchups } from '@/domain/matchup/sides'
import { isWeekKnown } from '@/domain/roster/knownWeek'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { i18nService } from '@/i18n/i18nService'
import { keptView } from '@/store/keptView'
import { FIGURES, sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'
import { groupBy } from '@/util/values'

/**
 * A helper below that needs another part of the state can read it only after its name is added
 * here.
 */
const slicesOf = sliceReader(...FIGURES, 'matchupState', 'teamRosterState')

type Slices = ReturnType<typeof slicesOf>

export interface BracketWeek {
  readonly leagueId: string
  /** Default: the first playoff week. */
  readonly playoffWeek: number | null | undefined
}

/**
 * Translated when called and not when the module loads, so the title follows the language of that
 * moment.
 */
const winnersBracket = () => i18nService.t('leagueStandingsScreen.playoffBrackets.winnersBracket')

const SECTION_TITLES = new Map([
  ['championship', winnersBracket],
  ['winners', winnersBracket],
  ['consolation', () => 'Consolation Bracket'],
])

/**
 * 'championship' and 'winners' share one title. A type that isn't in the map gives an empty
 * string.
 */
export const getSectionTitle = (bracketType: string) => SECTION_TITLES.get(bracketType)?.() ?? ''

/** The week's matchups by bracket, with the championship first. */
export const shapePlayoffsBracket = (id: SelectedId, slices: Slices) => {
  const { gameState, leagueState } = slices
  const { leagueId } = id
  // With an empty `userId`, the user's own matchup keeps its place and its sides.
  const items = getMatchups({ ...slices, ...id, userId: '' }).flatMap((matchup) => {
    const { bracketType, matchupId } = matchup
    // An empty list adds nothing to the result of `flatMap`, so a matchup without a bracket gets
    // no card.
    if (!bracketType) return []
    const title = getBracketTitle({ gameState, leagueId, leagueState, matchup })
    const sides = getCardSides({ ...slices, id, matchup })
    // An empty title becomes a single space, so `headerTitle` is never an empty string.
    return [{ bracketType, card: { ...sides, headerTitle: title || ' ', matchupId } }]
  })
  const isForTitle = ({ bracketType }: { readonly bracketType: string }) =>
    bracketType === playoffBracket.championship
  // Groups start in the order of their first matchup, and the sort is stable, so only the
  // championship moves: consolation, winners, championship becomes championship, consolation,
  // winners.
  return [...groupBy(items, ({ bracketType }) => bracketType)]
    .map(([bracketType, ofType]) => ({ bracketType, data: ofType.map(({ card }) => card) }))
    .sort((one, other) => Number(isForTitle(other)) - Number(isForTitle(one)))
}

export type BracketSection = ReturnType<typeof shapePlayoffsBracket>[number]

const shapeView = (id: SelectedId, slices: Slices) => {
  const sections = shapePlayoffsBracket(id, slices)
  const sides = sections.flatMap(({ data }) =>
    data.flatMap(({ awayTeam, homeTeam }) => [awayTeam, homeTeam]),
  )
  // A week without matchups counts as unknown, because there are no sides to check. Otherwise the
  // teams on both sides of each card are checked.
  return {
    currentWeek: getCurrentWeek(slices.gameState),
    isKnown:
      sides.length > 0 &&
      isWeekKnown({ ...slices, id, teamIds: sides.map(({ teamId }) => teamId) }),
    sections,
  }
}

/** Unchanged parts stay the same objects. */
export const createBracketsView = () => {
  // Made once for each view, outside of the returned function, because it compares a new result
  // with the one before.
  const update = keptView(shapeView)
  return (state: RootState, { leagueId, playoffWeek }: BracketWeek) => {
    const slices = slicesOf(state)
    // `||` makes 0 fall back to the first playoff week too, as null and undefined do.
    const week = playoffWeek || getLeagueSettingsPlayoffsStartWeek({ ...slices, leagueId })
    // `leagueId` and `week` come after the spread, so they replace the selected ones.
    return update({ ...getSelectedId(state), leagueId, week }, slices)
  }
}
