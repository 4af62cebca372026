/*
 * Lists the sections of one team's comparison, each as a title followed by a row per player.
 * Sections and players appear in the order in which they are passed.
 */
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { PlayerRow } from './PlayerRow'
import type { RosterSection } from './rosterSections'

interface Props {
  readonly season: string
  /**
   * Titles are used as keys, so they must differ within the list. A player may appear in several
   * sections, but only once in each. The first section alone carries the caption for the points,
   * as the column is the same further down.
   */
  readonly sections: readonly RosterSection[]
}

/** The traded players, the team's players at their positions, and the league's best to compare. */
export const RosterComparison = ({ season, sections }: Props) =>
  sections.map(({ players, title }, index) => (
    <Fragment key={title}>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {index === 0 ? <Text style={styles.caption}>Rest of Season Pts</Text> : null}
      </View>
      {players.map((player) => (
        <PlayerRow key={player.playerId} player={player} season={season} />
      ))}
    </Fragment>
  ))

const styles = StyleSheet.create({
  header: {
    alignItems: 'flex-end',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 36,
  },
  title: { ...LETTERING.strongLead, color: COLORS.BLACK },
  caption: { ...LETTERING.caption, color: COLORS.BLACK },
})
