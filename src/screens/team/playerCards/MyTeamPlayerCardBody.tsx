/*
 * Lays out the main row of a filled place: lineup button, avatar, club logo, name and points. It
 * holds no state and doesn't decide what the user may do: `actions` and `voice` arrive ready-made
 * from the caller, the first for the lineup place, the second for the view around the name. Screen
 * width and the phase of the game decide which of the other parts appear.
 */
import { type ComponentProps, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { cardTexts } from '@/components/player/cardTexts'
import { FreeAgentButton } from '@/components/player/FreeAgentButton'
import { PlayerAvatar } from '@/components/player/PlayerAvatar'
import { logoDisc, QORTeamLogo } from '@/components/player/QORTeamLogo'
import { Points } from '@/components/points/Points'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import type { PlayerDetail } from '@/domain/player/selectors'
import { formatPoints } from '@/domain/points/points'
import { fitted } from '@/platform/views/fitted'
import type { CardActions, CardVoice } from './cardActions'
import { LineupPlace } from './LineupPlace'
import type { MyTeamPlayerCardProps } from './playerCardState'

type State = Pick<MyTeamPlayerCardProps, 'ingame' | 'points' | 'postgame' | 'slotAbbr'>

interface Props extends State, Pick<ComponentProps<typeof PlayerAvatar>, 'adConfig' | 'analytics'> {
  /**
   * Spread onto `LineupPlace`, which so gets `isLocked`, `onCancel` and `onSwap` as separate
   * props.
   */
  readonly actions: CardActions
  readonly freeAgent?: boolean | undefined
  /**
   * Passed on to the free agent button alone.
   */
  readonly fromScreen?: string | undefined
  readonly hidePlayerRank?: boolean | undefined
  readonly player: PlayerDetail
  /** All players of the list, to play their stories one after the other. */
  readonly playerIds?: readonly string[] | undefined
  readonly voice: CardVoice
}

/** The player's name, club and points. */
export const MyTeamPlayerCardBody = ({
  actions,
  adConfig,
  analytics,
  freeAgent,
  fromScreen,
  hidePlayerRank,
  ingame,
  player,
  playerIds,
  points,
  postgame,
  slotAbbr,
  voice,
}: Props) => {
  // Two ids are in use: the free agent button gets `playerId`, the avatar gets
  // `qorGlobalEntityId`.
  const { playerId, position, qorGlobalEntityId, qorTeamAbbr, shortName } = player
  const { formFactor } = useContext(LayoutContext)
  // With 12.4 actual and 15 projected points, `Points` gets undefined before kickoff and 12.4 from
  // then on. The projected 15 stands below it before and after the game, but is left out while the
  // game runs. The `key` on the name mounts a new text when another player takes the place,
  // instead of updating the old one.
  return (
    <>
      <LineupPlace {...actions} slotAbbr={slotAbbr} />
      {freeAgent && playerId ? (
        <FreeAgentButton fromScreen={fromScreen} playerId={playerId} />
      ) : null}
      <PlayerAvatar
        adConfig={adConfig}
        analytics={analytics}
        avatarGroupIds={playerIds}
        hideRank={hidePlayerRank}
        playerId={qorGlobalEntityId}
        size={formFactor.narrowWidth ? 44 : 52}
      />
      {formFactor.compactWidth ? null : <QORTeamLogo {...logoDisc} teamAbbr={qorTeamAbbr ?? ''} />}
      <View {...voice} style={styles.names}>
        <Text {...fitted} key={shortName} numberOfLines={1} style={cardTexts.name}>
          {shortName}
        </Text>
        <Text style={[cardTexts.club, styles.quiet]}>
          {qorTeamAbbr ? `${qorTeamAbbr} - ${position}` : position}
        </Text>
      </View>
      <View>
        <Points
          justifyContent="flex-end"
          small
          value={ingame || postgame ? points.actual : undefined}
        />
        {ingame ? null : (
          <Text style={[cardTexts.figure, styles.quiet]}>{formatPoints(points.projected)}</Text>
        )}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  names: { flex: 1 },
  // Dark enough for the red background of a place from which no points are expected.
  quiet: { color: COLORS.TUNDORA },
})
