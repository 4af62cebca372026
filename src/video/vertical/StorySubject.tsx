/*
 * Draws a white box with a football player's picture, team logo and name, given only the player's
 * id. The connector finds the player in the store's `playerState`, and the component draws from
 * that result alone.
 */
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Avatar } from '@/components/avatar/Avatar'
import { QORTeamLogo } from '@/components/player/QORTeamLogo'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { getPlayerByQorGlobalEntityId } from '@/domain/player/selectors'
import type { RootState } from '@/store/types'

interface Props {
  /** The player's id in the real league. */
  readonly playerId: string | undefined
}

const connector = connect(
  ({ playerState }: RootState, { playerId: qorGlobalEntityId }: Props) => ({
    player: getPlayerByQorGlobalEntityId({ playerState, qorGlobalEntityId }),
  }),
  {},
)

const BaseStorySubject = ({ player }: ConnectedProps<typeof connector>) => {
  // An empty image address counts as no picture too. Past this line the player exists, so only the
  // name and the team still need defaults.
  if (!player?.imageUrl) return null
  const { imageUrl, name, qorTeamAbbr } = player
  return (
    <View style={styles.box}>
      <Avatar size={32} source={imageUrl} />
      <QORTeamLogo imageSize={16} rounded size={28} teamAbbr={qorTeamAbbr ?? ''} />
      <Text accessibilityLabel={name ?? ''} numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </View>
  )
}

/** Names the player that a story is about; hidden if the player is unknown or has no picture. */
export const StorySubject = connector(BaseStorySubject)

/**
 * The box grows with its content up to the full width. Then `flexShrink` makes a long name give
 * way, cut to one line.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: COLORS.WHITE,
    borderRadius: 8,
    flexDirection: 'row',
    maxWidth: '100%',
    paddingBottom: 4,
    paddingLeft: 8,
    paddingRight: 12,
    paddingTop: 8,
  },
  name: {
    ...LETTERING.strongLead,
    color: COLORS.MINE_SHAFT,
    flexShrink: 1,
  },
})
