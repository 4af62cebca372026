/*
 * Shows the heading of the game log with a dropdown of seasons, and the table beneath it. The tab
 * keeps no choice of its own: a picked season goes to onGameLogSeason, and the dropdown shows
 * whichever season comes back in gameLogSelectedSeason. Without table data the heading and the
 * dropdown stand alone, so another season can still be picked. The seasons also serve as keys, so
 * they must differ from one another.
 */
import { StyleSheet, View } from 'react-native'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderRight } from '@/components/card/SectionHeaderRight'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { Dropdown } from '@/components/dropdown/Dropdown'
import { profileTab } from '../overview/profileTab'
import type { StatsProps } from '../profileTabProps'
import { GameLog } from './GameLog'

const SEASON_DROPDOWN_WIDTH = 128

/** A player's game log, for the season that the user picks. */
export const Stats = profileTab('stats', (props: StatsProps) => (
  <View style={styles.tab}>
    <SectionHeader paddingHorizontal={8} style={styles.header}>
      <View style={styles.subhead}>
        <SectionHeaderSubhead>Game logs</SectionHeaderSubhead>
      </View>
      <SectionHeaderRight>
        <Dropdown
          accessibilityLabel="Game log season dropdown"
          onValueChange={props.onGameLogSeason}
          selectedValue={props.gameLogSelectedSeason}
          tertiary
          width={SEASON_DROPDOWN_WIDTH}
        >
          {props.gameLogSeasons.map((season) => (
            <Dropdown.Option key={season} label={season} value={season} />
          ))}
        </Dropdown>
      </SectionHeaderRight>
    </SectionHeader>
    {props.statsTableData ? <GameLog table={props.statsTableData} /> : null}
  </View>
))

const styles = StyleSheet.create({
  tab: { paddingVertical: 8 },
  header: { alignItems: 'center', height: 56 },
  // Centres the heading, which only has space below it.
  subhead: { paddingTop: 8 },
})
