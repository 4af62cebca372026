/*
 * Draws the player rows of one team's column, in one of two kinds. With `onPlayerSelectionChange`,
 * a row has a radio button and a press reports the new list of chosen ids. Without it, the row is
 * a plain button that hands the player and the column to `onPlayerPress`. The chosen ids live with
 * the caller, so a press changes nothing on screen until new props arrive.
 */
import { memo } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { pressArea } from '@/components/button/pressArea'
import { RadioButton } from '@/components/radioButton/RadioButton'
import { COLORS } from '@/components/theme/colors'
import { useOneStop } from '@/platform/system/keyboard'
import { toggled } from '@/util/toggled'
import type { TradedPlayer } from './builderView'
import { PlayerInfo } from './PlayerInfo'
import { BACKGROUND_COLORS } from './positionColors'

type Players = readonly TradedPlayer[]

export interface PlayerPresses {
  readonly playersSelected?: readonly string[] | undefined
  /** Gives each player a button to choose them. Called with all chosen players. */
  readonly onPlayerSelectionChange?: ((playerIds: readonly string[]) => void) | undefined
  /** If players can't be chosen, a press calls this with the player and the whole column. */
  readonly onPlayerPress?: ((player: TradedPlayer, players: Players) => void) | undefined
}

/**
 * `memo` compares these props one by one by identity. A caller that builds a new `players` array
 * or a new callback on each render makes the rows redraw each time.
 */
interface Props extends PlayerPresses {
  readonly hasAvatars: boolean
  /** Colours each row by the player's position. */
  readonly isTinted: boolean
  readonly players: Players
}

/**
 * Used when no choice is passed, so that `includes` and `toggled` have a list to work on.
 */
const NOBODY: readonly string[] = []

/** A team's players. Memoised, so that choosing a team doesn't redraw the players of all others. */
export const ColumnPlayers = memo(
  ({
    hasAvatars,
    isTinted,
    onPlayerPress,
    onPlayerSelectionChange,
    players,
    playersSelected = NOBODY,
  }: Props) => {
    // Called for both kinds of row, because a hook can't sit in a branch, though only the plain
    // buttons below use its result.
    const stopAt = useOneStop(players.length)
    return players.map((player, index) => {
      const { imageUrl, playerId, position, shortName } = player
      // React Native skips the false entries, and later styles win over earlier ones. Only the row
      // at index 0 gets the rounded top corners.
      const look = [
        styles.row,
        index === 0 && styles.first,
        isTinted && { backgroundColor: BACKGROUND_COLORS[position] },
      ]
      const summary = (
        <>
          {hasAvatars ? <Avatar layered size={32} source={imageUrl} /> : null}
          <PlayerInfo isNarrow={!hasAvatars} player={player} />
        </>
      )
      // Choosing takes precedence: if both callbacks are passed, `onPlayerPress` isn't called.
      // With neither, the row can still be pressed but nothing happens.
      if (!onPlayerSelectionChange) {
        return (
          <Pressable
            accessibilityLabel={shortName}
            accessibilityRole="button"
            key={playerId}
            onPress={() => onPlayerPress?.(player, players)}
            style={look}
            {...stopAt(index)}
          >
            {summary}
          </Pressable>
        )
      }
      // Shared by the row and its radio button, so a press on either has the same result. It works
      // from the ids of this render and ignores the value that the radio button reports.
      const change = () => onPlayerSelectionChange(toggled(playersSelected, playerId))
      return (
        <Pressable {...pressArea} key={playerId} onPress={change} style={look}>
          {summary}
          <RadioButton
            accessibilityLabel={`Select ${shortName}`}
            checked={playersSelected.includes(playerId)}
            onValueChange={change}
          />
        </Pressable>
      )
    })
  },
)

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderBottomColor: COLORS.GRAY_NICKEL,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: 4,
    height: 56,
    paddingHorizontal: 4,
  },
  first: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
})
