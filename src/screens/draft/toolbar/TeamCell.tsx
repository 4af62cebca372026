/*
 * Draws one cell of the draft's bars: the team's label, its avatar, and below that either the
 * pick's label or a sign that the team is on the clock. What it shows about the team comes
 * ready-made in `turn`, and the caller may only change size and lettering. `memo` skips a cell
 * whose props are the same objects as before, so a changed turn has to arrive as a new object.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Cell, type CellProps } from '@/components/table/Cell'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { rgba } from '@/components/theme/rgba'
import { COLUMN_WIDTH } from '../board/boardSizes'
import { DraftTeamAvatar } from '../frame/DraftTeamAvatar'
import { teamLabel } from '../frame/teamLabel'
import type { TeamTurn } from './teamTurns'

/**
 * Also sizes the disc over the avatar of the team on the clock; half of it as the radius makes the
 * disc round.
 */
const AVATAR = 32

interface Props extends Pick<CellProps, 'height' | 'width'> {
  /** Smaller letters, as in the toolbar. */
  readonly compact?: boolean
  /**
   * Its `label` is empty if the team has no pick in the round, and the last line then stays blank.
   */
  readonly turn: TeamTurn
}

/** A team and one of its picks. */
export const TeamCell = memo(({ compact, height = 64, turn, width = COLUMN_WIDTH }: Props) => (
  <Cell
    height={height}
    justifyContent="flex-start"
    selected={turn.selected}
    style={[styles.cell, turn.onclock && styles.onClock]}
    width={width}
  >
    <Text numberOfLines={1} style={[styles.text, compact && styles.compactText]}>
      {teamLabel(turn)}
    </Text>
    <DraftTeamAvatar size={AVATAR} team={turn}>
      {turn.onclock ? <View style={styles.disc} /> : null}
    </DraftTeamAvatar>
    {turn.onclock ? (
      <View style={styles.turn}>
        <Icon color={COLORS.FUN_GREEN} name={ICON_TYPES.COMBINE} size={12} />
        <Text style={styles.onTheClock}>ON THE CLOCK</Text>
      </View>
    ) : (
      <Text numberOfLines={1} style={[styles.text, compact && styles.compactText]}>
        {turn.label}
      </Text>
    )}
  </Cell>
))

/**
 * Icon and line height are both 12, so the last line is as high with the sign as with a label.
 */
const styles = StyleSheet.create({
  cell: { paddingHorizontal: 2, paddingTop: 2 },
  onClock: { backgroundColor: rgba(COLORS.FUN_GREEN, 0.16) },
  disc: {
    backgroundColor: rgba(COLORS.JADE, 0.64),
    borderRadius: AVATAR / 2,
    height: AVATAR,
    position: 'absolute',
    width: AVATAR,
  },
  text: { fontSize: 10, lineHeight: 12, maxWidth: '100%', textAlign: 'center' },
  compactText: { fontSize: 8 },
  turn: { alignItems: 'center', flexDirection: 'row', gap: 2 },
  onTheClock: {
    color: COLORS.CAMARONE,
    fontFamily: FONTS.TITILLIUM_WEB_BOLD_ITALIC,
    fontSize: 8,
    lineHeight: 12,
  },
})
