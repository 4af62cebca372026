/*
 * Lists providers in titled sections under a search field. The typed text is the only state: each
 * change renders again, and `getProviderSections` works out the sections anew from the text, the
 * live-video state, the picker setting and the groups. No filtered copy is kept that could fall
 * behind the store. A tap on a row gives the whole provider to the parent.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { cardColumn } from '@/components/card/cardColumn'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { ListItem } from '@/components/list/ListItem'
import { ListItemLeft } from '@/components/list/ListItemLeft'
import { ListItemTitle } from '@/components/list/ListItemTitle'
import { SectionList } from '@/components/scroll/sectionList'
import { EmptyList } from '@/components/table/EmptyList'
import { SearchInput } from '@/components/textInput/SearchInput'
import { COLORS } from '@/components/theme/colors'
import type { LiveVideoState } from '@/domain/liveVideo/types'
import { getProviderSections, usesPicker } from './providerLists'
import type { ProviderGroups, TvProvider } from './tvProvider'

interface Props {
  readonly groups: ProviderGroups
  readonly liveVideoState: LiveVideoState
  readonly onPress: (provider: TvProvider) => void
}

/**
 * Defined outside the component so that it stays the same component type between renders. An
 * inline one would be mounted again at each typed letter.
 */
const NoProviders = () => (
  <EmptyList
    body="Call your cable provider for more information or check back again soon"
    header="Don’t See Your Provider?"
    iconName={ICON_TYPES.SEARCH}
    iconSize={118}
  />
)

/** All providers by first letter, or those that match the typed name. */
export const ProviderSearch = ({ groups, liveVideoState, onPress }: Props) => {
  const [providerName, setProviderName] = useState('')
  // Rows are keyed by id, or by name where the id is missing, so providers without an id need
  // different names.
  return (
    <>
      <View style={styles.search}>
        <View style={cardColumn}>
          <SearchInput
            accessibilityLabel="Search providers"
            onChangeText={setProviderName}
            placeholder="Search Providers"
            value={providerName}
          />
        </View>
      </View>
      <SectionList
        contentContainerStyle={styles.list}
        keyExtractor={({ id, name }) => id ?? name ?? ''}
        ListEmptyComponent={NoProviders}
        renderItem={({ index, item, section }) => {
          // The index counts within a section, so each section gets its own rounded-off group. Of
          // three rows, 0 is the top with a divider, 1 has only a divider, and 2 is the bottom
          // without one. A single row is both top and bottom.
          const isLast = index === section.data.length - 1
          return (
            <ListItem
              bottom={isLast}
              divider={!isLast}
              onPress={() => onPress(item)}
              top={index === 0}
            >
              <ListItemLeft flex>
                <ListItemTitle>{item.name}</ListItemTitle>
              </ListItemLeft>
            </ListItem>
          )
        }}
        renderSectionHeader={({ section }) => (
          <SectionHeader paddingHorizontal={16}>
            <SectionHeaderSubhead>{section.title}</SectionHeaderSubhead>
          </SectionHeader>
        )}
        sections={getProviderSections(liveVideoState, usesPicker(), providerName, groups)}
        stickySectionHeadersEnabled={false}
      />
    </>
  )
}

/**
 * The white bar spans the full width because `cardColumn` sits on a view inside it. The list uses
 * `cardColumn` too, which keeps the field and the rows in the same column.
 */
const styles = StyleSheet.create({
  search: { backgroundColor: COLORS.WHITE, paddingVertical: 8 },
  list: { ...cardColumn, paddingBottom: 24 },
})
