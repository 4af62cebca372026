/*
 * Fills the middle of the draft room's header. The store supplies the clock's color and state
 * through `draftView`, while `useNewPick` supplies a recent pick. While there is one, it takes the
 * place of the clock, which is unmounted until the pick is gone.
 */
import { View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Avatar } from '@/components/avatar/Avatar'
import { draftHeaderStyles } from '@/components/navBar/headerStyles'
import { getClubLine } from '@/components/player/tablePlayerTexts'
import { Text } from '@/components/text/Text'
import { draftStatus } from '@/domain/constants'
import { getIsOnClock } from '@/domain/draft/selectors'
import type { LiveDraftPlayer, LiveDraftTeam } from '@/domain/draft/types'
import { getPlayerShortName } from '@/domain/player/selectors'
import { withNavigationFocus } from '@/navigation/withNavigationFocus'
import { draftView } from '../frame/draftView'
import { DraftClock } from './DraftClock'
import { headerLook } from './headerLook'
import { useNewPick } from './newPick'

/**
 * A pause and a lost connection both stop the clock, which then shows "-:--" instead of a time
 * that may be wrong. The empty object keeps `connect` from passing `dispatch` on as a prop.
 */
const connector = connect(
  draftView(() => ({ draftState }) => ({
    color: headerLook(draftState).line,
    isOnClock: getIsOnClock(draftState),
    isOver: draftState.draftStatus === draftStatus.postdraft,
    isStopped: draftState.paused || draftState.isLineLost,
  })),
  {},
)

/** The clock. After each pick, the drafted player and the team are shown for a moment. */
export const BaseDraftHeader = (clock: ConnectedProps<typeof connector>) => {
  // The fallback makes both values undefined when there is no new pick. A pick without a known
  // player or team also leaves the clock in place.
  const { player, team } = useNewPick() ?? {}
  return (
    <View style={draftHeaderStyles.container}>
      {player && team ? <NewPlayer player={player} team={team} /> : <DraftClock {...clock} />}
    </View>
  )
}

/**
 * The focus wrapper has to be outside: `draftView` reads `isFocused` from the props given to the
 * connected component, and would otherwise take it as true and keep updating out of view.
 */
export const DraftHeader = withNavigationFocus(connector(BaseDraftHeader))

interface NewPlayerProps {
  readonly player: LiveDraftPlayer
  readonly team: LiveDraftTeam
}

/**
 * A missing picture is left out together with its space, so the name moves over instead of leaving
 * a gap.
 */
const NewPlayer = ({ player, team }: NewPlayerProps) => (
  <View style={draftHeaderStyles.playerContainer} testID="newPick">
    {player.imageUrl ? (
      <Avatar accessibilityLabel={`${player.name} avatar`} size={48} source={player.imageUrl} />
    ) : null}
    {team.imageUrl ? (
      <View style={draftHeaderStyles.teamAvatarContainer}>
        <Avatar
          accessibilityLabel={`${team.displayName} avatar`}
          size={24}
          source={team.imageUrl}
        />
      </View>
    ) : null}
    <View style={draftHeaderStyles.playerInfoContainer}>
      <Text numberOfLines={1} style={draftHeaderStyles.playerText}>
        {getPlayerShortName(player)}
      </Text>
      <Text style={draftHeaderStyles.playerSubText}>{getClubLine(player)}</Text>
    </View>
  </View>
)
