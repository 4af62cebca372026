/*
 * Draws the cell that names a team: its logo, its name and its managers, inside a button or a
 * plain view. The memoized outer cell keeps its full width, while the inner `Names` reads the
 * scrolled state from context. So when a sideways scroll starts or ends, just the names have to
 * render again and not the logo or the button.
 */
import { memo, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { useIsScrolled } from './SidewaysScroll'
import { WIDTHS } from './standingsColumns'
import type { StandingsRow } from './standingsRows'

export interface PressedTeam {
  readonly teamId: string
  readonly teamName: string
}

interface Props {
  /** 0 without logos. */
  readonly logoWidth: number
  readonly onPress: ((team: PressedTeam) => void) | undefined
  readonly row: StandingsRow
  /** Width of the names. */
  readonly width: number
}

/** A team's logo, its name and its managers. With `onPress` it is a button. */
export const TeamCell = memo(({ logoWidth, onPress, row, width }: Props) => {
  const { id, name, teamLogoUrl } = row
  // Stays the same while the names are cut: with a logo of 48 and names of 152, the cell takes 200
  // whether or not the table is scrolled.
  const team = [styles.team, { width: logoWidth + width }]
  // A team without a logo still gets the empty space, so that its name starts at the same edge as
  // in the other rows. Only a `logoWidth` of 0 removes the space.
  const content = (
    <>
      {logoWidth ? (
        <View style={[styles.logo, { width: logoWidth }]}>
          {teamLogoUrl ? <Avatar size={32} source={teamLogoUrl} /> : null}
        </View>
      ) : null}
      <Names row={row} width={width} />
    </>
  )
  return (
    <View aria-label={name} role="rowheader">
      {onPress ? (
        <TouchableDebounce
          accessibilityLabel={name}
          onPress={() => onPress({ teamId: id, teamName: name })}
          style={team}
        >
          {content}
        </TouchableDebounce>
      ) : (
        <View style={team}>{content}</View>
      )}
    </View>
  )
})

/** The names are cut shorter while the table is scrolled sideways. */
const Names = ({ row: { managerNames, name }, width }: Pick<Props, 'row' | 'width'>) => {
  // Lets the team's name wrap to a second line on a narrow layout; the managers keep to one line
  // either way.
  const { narrowWidth } = useContext(LayoutContext).formFactor
  const isScrolled = useIsScrolled()
  // `shortTeam` is also the least width that `getTeamWidths` gives, so a scroll never widens the
  // names: 152 becomes 92, and 92 stays 92.
  return (
    <View style={[styles.names, { width: isScrolled ? WIDTHS.shortTeam : width }]}>
      <Text numberOfLines={narrowWidth ? 2 : 1} style={styles.name}>
        {name}
      </Text>
      <Text numberOfLines={1} style={styles.managers}>
        {managerNames}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  team: { alignItems: 'center', flexDirection: 'row', height: 48 },
  logo: { alignItems: 'center' },
  names: { paddingHorizontal: 8 },
  name: LETTERING.strongCaption,
  managers: { ...LETTERING.finePrint, color: COLORS.SCORPION },
})
