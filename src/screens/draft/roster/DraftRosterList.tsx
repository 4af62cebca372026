/*
 * Shows a drafted roster as two sections, starters and then bench, with a card for each place.
 * Pressing a card opens that player together with the others of both sections.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { doesExist } from '@/util/values'
import { openDraftPlayer } from '../frame/openDraftPlayer'
import { RosterCard } from './RosterCard'
import type { DraftedRoster } from './rosterView'

/**
 * `memo` compares these shallowly: a roster changed in place wouldn't be drawn, and an equal copy
 * would draw the list again.
 */
interface Props {
  readonly isSalaryCap: boolean
  readonly roster: DraftedRoster
}

/** Memoised, because only the team's own picks change it. */
export const DraftRosterList = memo(({ isSalaryCap, roster }: Props) => {
  const { bench, pageView, starters } = roster
  // Joins the sections in their order on the screen and leaves out places that hold no player.
  const openPlayer = (focusedPlayer: string) =>
    openDraftPlayer({
      focusedPlayer,
      fromAnalytics: pageView,
      players: [...starters, ...bench].map(({ player }) => player).filter(doesExist),
    })
  const sections = [
    { entries: starters, title: 'STARTERS' },
    { entries: bench, title: 'BENCH' },
  ]
  // The titles serve as keys, so they must differ. A section without entries still shows its
  // header.
  return sections.map(({ entries, title }) => (
    <View key={title}>
      <SectionHeader paddingHorizontal={16}>
        <SectionHeaderSubhead>{title}</SectionHeaderSubhead>
        <SectionHeaderSubhead>PICK</SectionHeaderSubhead>
      </SectionHeader>
      {entries.map((entry, index) => (
        // Places of the same position differ only by their index.
        // biome-ignore lint/suspicious/noArrayIndexKey: see above
        <View key={`${entry.position}${index}`} style={styles.card}>
          <RosterCard {...entry} isSalaryCap={isSalaryCap} onPlayerPress={openPlayer} />
        </View>
      ))}
    </View>
  ))
})

const styles = StyleSheet.create({ card: { paddingBottom: 8 } })
