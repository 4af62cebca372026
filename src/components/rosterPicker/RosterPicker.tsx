/*
 * Lists a team's players in sections by their place in the lineup, with a checkbox card for each.
 * The parent owns the selection: a card reports its player's id through `onPlayerSelect`, and the
 * checkboxes change once new `selectedPlayerIds` arrive as props. Opening a card passes the whole
 * roster to `openRosterPlayer`, not just the player.
 */
import { type ComponentProps, type ReactElement, useCallback } from 'react'
import { StyleSheet } from 'react-native'
import { SectionList } from '@/components/scroll/sectionList'
import type { RosterRow } from '@/domain/roster/rosterRows'
import type { ViewTrackingData } from '@/tracking/trackingData'
import { SectionHeader } from '../card/SectionHeader'
import { SectionHeaderSubhead } from '../card/SectionHeaderSubhead'
import { flowColumn } from '../screenContainer/ScreenColumn'
import { openRosterPlayer } from './openRosterPlayer'
import { RosterPickerCard } from './RosterPickerCard'

interface Props extends Pick<ComponentProps<typeof RosterPickerCard>, 'adConfig'> {
  readonly analytics: ViewTrackingData
  /** Shown below the last player. */
  readonly footer?: ReactElement | null | undefined
  readonly header?: ReactElement | null | undefined
  readonly hidePlayerRank: boolean
  /** Keep this the same function. A new one redraws all cards. */
  readonly onPlayerSelect: (playerId: string) => void
  /**
   * The order doesn't matter, because the ids are only searched with `includes`.
   */
  readonly selectedPlayerIds: readonly string[]
  readonly teamRoster: readonly RosterRow[]
}

type Place = Pick<RosterRow['card'], 'bench' | 'starter'>

/**
 * The order here is the order on screen. A player with neither flag falls into RESERVE, so nobody
 * is left out of the list. The first two tests don't look at each other's flag, so they rely on a
 * player having at most one of them.
 */
const SECTIONS: readonly (readonly [title: string, isOf: (place: Place) => boolean])[] = [
  ['STARTERS', ({ starter }) => starter],
  ['BENCH', ({ bench }) => bench],
  ['RESERVE', ({ bench, starter }) => !starter && !bench],
]

/** A team's players with checkboxes. */
export const RosterPicker = (props: Props) => {
  const { adConfig, analytics, hidePlayerRank, onPlayerSelect, selectedPlayerIds } = props
  const { teamRoster } = props
  // Stays the same function while the roster and `analytics` are the same objects. Otherwise each
  // tick would give the memoized cards a new `onOpen` and redraw them all.
  const open = useCallback(
    (playerId: string) => openRosterPlayer(playerId, teamRoster, analytics),
    [analytics, teamRoster],
  )
  // Empty sections are dropped, so no header stands without players, and the last section left is
  // the one that carries the footer. With an empty roster there are no sections, and so no footer
  // either.
  const sections = SECTIONS.map(([title, isOf]) => ({
    title,
    data: teamRoster.filter(({ card }) => isOf(card)),
  })).filter(({ data }) => data.length > 0)
  return (
    <SectionList
      contentContainerStyle={styles.content}
      extraData={selectedPlayerIds}
      keyExtractor={({ playerId }) => playerId}
      ListHeaderComponent={props.header}
      renderItem={({ item }) => (
        <RosterPickerCard
          {...item}
          adConfig={adConfig}
          analytics={analytics}
          hidePlayerRank={hidePlayerRank}
          isChosen={selectedPlayerIds.includes(item.playerId)}
          onChoose={onPlayerSelect}
          onOpen={open}
        />
      )}
      // A list draws its last rows a moment later. `ListFooterComponent` would already be there, and
      // they would push it away under the user's finger.
      renderSectionFooter={({ section }) =>
        section === sections.at(-1) ? (props.footer ?? null) : null
      }
      renderSectionHeader={({ section }) => (
        <SectionHeader>
          <SectionHeaderSubhead>{section.title}</SectionHeaderSubhead>
        </SectionHeader>
      )}
      sections={sections}
      stickySectionHeadersEnabled={false}
    />
  )
}

const styles = StyleSheet.create({
  content: flowColumn,
})
