/*
 * Shows the search box, the filters and the sections of players from which a comparison is made.
 * The text, filter, sections and load state come from `useCandidates`, and user input goes back
 * through its setters. The first chosen player's position decides which filters are offered and
 * which rows can be selected. When no section holds a player, the footer explains why.
 */
import type { ReactElement } from 'react'
import { View } from 'react-native'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { FilterCarousel } from '@/components/filterCarousel/FilterCarousel'
import { LoadingFooter } from '@/components/list/LoadingFooter'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { SectionList } from '@/components/scroll/sectionList'
import { Text } from '@/components/text/Text'
import { SearchInput } from '@/components/textInput/SearchInput'
import { CandidateCard } from './CandidateCard'
import { getFilters } from './candidates'
import { type CompareSources, getComparedPlayer } from './compareSources'
import { compareStyles as styles } from './compareStyles'
import { getRelatedPositions } from './relatedPositions'
import type { useCandidates } from './useCandidates'

/**
 * `candidates` takes its type from the hook, so the list follows whatever `useCandidates` returns.
 */
interface Props {
  readonly candidates: ReturnType<typeof useCandidates>
  readonly chosenIds: readonly string[]
  readonly header: ReactElement
  readonly onOpen: (playerId: string) => void
  readonly onToggle: (playerId: string, wasChosen: boolean) => void
  readonly sources: CompareSources
}

const SEARCH = 'Search all players'

/** The search for players to compare. */
export const CandidateList = ({ candidates, chosenIds, header, sources, ...choice }: Props) => {
  const { search, sections } = candidates
  // With nobody chosen, `firstId` is undefined.
  const [firstId] = chosenIds
  // The `&&` avoids looking up a player without an id, so `position` stays empty until someone is
  // chosen.
  const position = firstId && getComparedPlayer(sources, firstId).position
  // League settings may not be there yet, in which case an empty list of positions is passed on.
  const positionIds = getRelatedPositions(position, sources.leagueSettings?.positionIds ?? [])
  // The footer looks at the rows and not at the number of sections, because a section can have a
  // title but no players. The list header is passed as an element, not as an inline component: a
  // new component type on each render would remount the search box and lose the keyboard focus
  // while typing.
  return (
    <SectionList
      contentContainerStyle={styles.sectionListContentContainer}
      keyExtractor={({ playerId }) => playerId}
      ListFooterComponent={
        sections.some(({ data }) => data.length > 0) ? null : <NoPlayers {...candidates} />
      }
      ListHeaderComponent={
        <>
          {header}
          <View style={styles.searchContainer}>
            <View style={styles.searchField}>
              <SearchInput
                accessibilityLabel={SEARCH}
                onChangeText={candidates.setText}
                placeholder={SEARCH}
                value={search.text}
              />
            </View>
            <FilterCarousel
              onOptionPress={candidates.setFilter}
              options={getFilters(sources, position)}
              selectedOption={search.filter}
            />
          </View>
        </>
      }
      renderItem={({ item }) => (
        <CandidateCard
          {...choice}
          candidate={item}
          chosenIds={chosenIds}
          positionIds={positionIds}
          sources={sources}
        />
      )}
      renderSectionHeader={({ section }) => (
        <SectionHeader paddingHorizontal={16}>
          <SectionHeaderSubhead>{section.title}</SectionHeaderSubhead>
        </SectionHeader>
      )}
      sections={sections}
      stickySectionHeadersEnabled={false}
      style={styles.sectionList}
    />
  )
}

/**
 * Stands in for the rows when there are none. The order matters: "No players found" may appear
 * only once loading has neither failed nor is still running. A failure while rows are on screen
 * isn't shown here, since the list then has no footer.
 */
const NoPlayers = ({ reload, status }: Pick<Props['candidates'], 'reload' | 'status'>) => {
  if (status === 'loading') return <LoadingFooter loading />
  if (status === 'failed') return <LoadFailure onPress={reload} text="Couldn’t load players" />
  return <Text style={styles.emptyResultsText}>No players found</Text>
}
