/*
 * Shapes what one matchup card shows: both sides, the current week and, for a playoff week, a
 * bracket title and trophy. The created function reads the needed slices out of the state first,
 * so the shaping depends on those, the selection and the matchup alone.
 */
import { getCurrentWeek } from '@/domain/game/selectors'
import { isWeekInPlayoffs } from '@/domain/league/weekSelectors'
import { getBracketTitle, getBracketTrophy } from '@/domain/matchup/bracketTitles'
import { getCardSides } from '@/domain/matchup/cardSides'
import type { VuzazadMatchup } from '@/domain/matchup/types'
import type { SelectedId } from '@/domain/selected/selectors'
import { keptView } from '@/store/keptView'
import { FIGURES, sliceReader } from '@/store/sliceReader'
import type { RootState } from '@/store/types'

const slicesOf = sliceReader(...FIGURES, 'teamRosterState')

type Slices = ReturnType<typeof slicesOf>

const viewOf = (id: SelectedId, matchup: VuzazadMatchup, slices: Slices) => {
  const { gameState, leagueState } = slices
  const { leagueId, week } = id
  const isInPlayoffs = isWeekInPlayoffs({ leagueId, leagueState, week })
  // The side data is spread first, so the three keys below would win over keys of the same name.
  // Outside the playoffs both header values are empty strings, not undefined.
  return {
    ...getCardSides({ ...slices, id, matchup }),
    currentWeek: getCurrentWeek(gameState),
    headerIcon: isInPlayoffs ? getBracketTrophy(matchup) : '',
    headerTitle: isInPlayoffs ? getBracketTitle({ gameState, leagueId, leagueState, matchup }) : '',
  }
}

/**
 * Creates a function that shapes one card's data. The function returns the same object until one of
 * the card's values changes.
 */
export const createMatchupCardView = () => {
  const getView = keptView(viewOf)
  return (id: SelectedId, matchup: VuzazadMatchup, state: RootState) =>
    getView(id, matchup, slicesOf(state))
}
