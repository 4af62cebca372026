import { StyleSheet, View } from 'react-native'
import { namedGroup } from '@/components/button/concernedButtons'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'
import type { TradeSide } from './builderView'
import { ColumnPlayers, type PlayerPresses } from './ColumnPlayers'
import { TeamCell } from './TeamCell'

interface Props extends TradeSide, PlayerPresses {
  /** The season of the team's record. */
  readonly season: string
  readonly teamSelected?: boolean | undefined
  /** Makes it possible to choose the team, unless its players can be chosen. */
  readonly onTeamSelectionChange?: ((isSelected: boolean) => void) | undefined
}

/** A team above its players: as a card, or as one of many columns to choose from. */
export const TeamColumn = ({
  onTeamSelectionChange,
  players,
  season,
  team,
  teamSelected = false,
  ...presses
}: Props) => {
  const isChoice = Boolean(onTeamSelectionChange) && !presses.onPlayerSelectionChange
  return (
    <View
      {...namedGroup(team.name ?? '')}
      style={[
        styles.column,
        isChoice ? styles.choice : styles.card,
        teamSelected && styles.selected,
      ]}
    >
      <TeamCell
        isSelected={teamSelected}
        onSelectionChange={isChoice ? onTeamSelectionChange : undefined}
        season={season}
        team={team}
      />
      <ColumnPlayers
        {...presses}
        hasAvatars={!isChoice}
        isTinted={isChoice && !teamSelected}
        players={players}
      />
    </View>
  )
}

const CORNER = 8

const styles = StyleSheet.create({
  column: {
    borderTopLeftRadius: CORNER,
    borderTopRightRadius: CORNER,
    overflow: 'hidden',
  },
  card: {
    backgroundColor: COLORS.WHITE,
    boxShadow: `0px 0px 6px ${rgba(COLORS.BLACK, 0.09)}`,
  },
  // Makes up for the border, so that the players are level with those of the card beside it.
  choice: { borderColor: COLORS.TRANSPARENT, borderWidth: 1, marginTop: -1 },
  selected: { backgroundColor: COLORS.ICE_COLD, borderColor: COLORS.CERULEAN },
})
