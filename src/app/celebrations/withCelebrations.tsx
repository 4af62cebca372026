/*
 * Asks the service for a celebration of the selected league and opens the celebration screen if
 * there is one. The companion component draws nothing; it takes the league and the avatar from the
 * store and asks while the app is in front and a league is selected. The answer can take a while,
 * so the screen opens only if the user is still in the same place.
 */
import { connect } from 'react-redux'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_CELEBRATIONS_TEST } from '@/config/features/features'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { findTeamForUserId } from '@/domain/league/selectors'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { useShown } from '@/loading/useShown'
import { NavigationService } from '@/navigation/NavigationService'
import { rememberPlace } from '@/navigation/rememberPlace'
import { SCREENS } from '@/navigation/screens'
import { useIsInFront } from '@/platform/system/useIsInFront'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { withCompanion } from '../withCompanion'
import { Animation } from './Animation'
import { getAnimation } from './celebration'

const connector = connect(({ leagueState, selectedState, userState }: RootState) => {
  const leagueId = getSelectedLeagueId(selectedState)
  const team = findTeamForUserId({ leagueId, leagueState, userId: getUserId(userState) })
  // An empty large image also falls back to the smaller one, and a league without a team of this
  // user gives "".
  return { avatarUrl: team?.imageUrlLarge || team?.imageUrl || '', leagueId }
})

interface Props {
  readonly avatarUrl: string
  readonly leagueId: string
}

const celebrate = async ({ avatarUrl, leagueId }: Props) => {
  const forceAnimation = FeatureService.shared.isKeyEnabled(FEATURE_CELEBRATIONS_TEST)
  // Must be taken before the first await, since it remembers where the user was when the request
  // began.
  const isHere = rememberPlace()
  const userToken = await QORAPIConfig.getAuthToken()
  const animation = getAnimation(
    await Animation.getAnimation({ forceAnimation, leagueId, userToken }),
  )
  if (animation && isHere()) {
    NavigationService.navigate(SCREENS.CELEBRATION.KEY, { animation, avatarUrl, leagueId })
  }
}

const Celebrations = ({ avatarUrl, leagueId }: Props) => {
  // Failures don't matter, since the service offers the celebration again.
  const ask = () => celebrate({ avatarUrl, leagueId }).catch(() => undefined)
  // With leagueId as a dependency, selecting another league asks again, as does returning to the
  // app.
  useShown(useIsInFront() && leagueId !== '', ask, [leagueId])
  return null
}

/** Shows celebrations of the selected league while the wrapped component is mounted. */
export const withCelebrations = withCompanion(connector(Celebrations))
