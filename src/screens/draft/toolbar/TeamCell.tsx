import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Cell } from '@/components/table/Cell'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { rgba } from '@/components/theme/rgba'
import { COLUMN_WIDTH } from '../board/boardSizes'
import { DraftTeamAvatar } from '../frame/DraftTeamAvatar'
import { teamLabel } from '../frame/teamLabel'
import type { TeamTurn } from './teamTurns'

const AVATAR = 32

/** A team and one of its picks. */
export const TeamCell = memo(({ turn }: { readonly turn: TeamTurn }) => (
  <Cell
    height={64}
    justifyContent="flex-start"
    selected={turn.selected}
    style={[styles.cell, turn.onclock && styles.onClock]}
    width={COLUMN_WIDTH}
  >
    <Text numberOfLines={1} style={styles.text}>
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
      <Text numberOfLines={1} style={styles.text}>
        {turn.label}
      </Text>
    )}
  </Cell>
))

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
  text: { fontSize: 8, lineHeight: 12, maxWidth: '100%', textAlign: 'center' },
  turn: { alignItems: 'center', flexDirection: 'row', gap: 2 },
  onTheClock: {
    color: COLORS.CAMARONE,
    fontFamily: FONTS.TITILLIUM_WEB_BOLD_ITALIC,
    fontSize: 8,
    lineHeight: 12,
  },
})
