import { useCallback } from 'react'
import { RefreshControl, StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { LoadFailure } from '@/components/pagedList/LoadFailure'
import { SectionList } from '@/components/scroll/sectionList'
import { EmptyList } from '@/components/table/EmptyList'
import { DEFAULT_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'
import { i18nService } from '@/i18n/i18nService'
import type { RootState } from '@/store/types'
import { ClaimixHeader } from './ClaimixHeader'
import type { ClaimixView } from './claimixView'
import { LoadingSuggestions } from './LoadingSuggestions'
import { openSuggestedPlayers } from './openSuggestedPlayers'
import { PlayerRow } from './PlayerRow'
import { SectionHeading } from './SectionHeading'
import { type ClaimixTab, createSections } from './suggestedSections'
import type { Claimix } from './useClaimix'

interface OwnProps {
  readonly tab: ClaimixTab
  readonly tool: Claimix
  readonly view: ClaimixView
}

const connector = connect(
  (_state: RootState, { tab }: OwnProps) => {
    const getSections = createSections(tab)
    return (state: RootState, { tool }: OwnProps) => getSections(state, tool.lists, tool.filters)
  },
  { openSuggestedPlayers },
)

type Props = OwnProps & ConnectedProps<typeof connector>

const NoPlayers = () => (
  <EmptyList
    body={i18nService.t('velora.claimix.nobody')}
    header={i18nService.t('addPlayersScreen.noPlayersFoundFilter')}
    iconName={ICON_TYPES.VUZAZAD_PLAYER_MULTI}
    iconSize={116}
  />
)

/** One tab of the tool: its filters, and the players below them. */
const BaseClaimixPage = (props: Props) => {
  const { openSuggestedPlayers, personIds, sections, tab, tool, view } = props
  const isLoading = tool.status === 'loading'
  const hasFailed = tool.status === 'failed'
  const open = useCallback(
    (playerId: string) => openSuggestedPlayers(tab, playerId, personIds),
    [openSuggestedPlayers, personIds, tab],
  )
  const [first] = isLoading ? [] : sections
  return (
    <SectionList
      contentContainerStyle={styles.column}
      keyExtractor={({ player }) => player.qorGlobalEntityId}
      ListEmptyComponent={isLoading || hasFailed ? null : NoPlayers}
      ListHeaderComponent={
        <>
          <ClaimixHeader tab={tab} title={first?.title} tool={tool} view={view} />
          {isLoading ? <LoadingSuggestions message={tool.message} /> : null}
          {hasFailed ? (
            <LoadFailure onPress={tool.reload} text={i18nService.t('velora.notLoaded.players')} />
          ) : null}
        </>
      }
      refreshControl={<RefreshControl onRefresh={tool.refresh} refreshing={tool.isRefreshing} />}
      renderItem={({ item }) => <PlayerRow {...item} onPlayerPress={open} />}
      renderSectionHeader={({ section }) =>
        section === first ? null : <SectionHeading title={section.title} />
      }
      sections={isLoading ? [] : sections}
      stickySectionHeadersEnabled={false}
    />
  )
}

export const ClaimixPage = connector(BaseClaimixPage)

const styles = StyleSheet.create({
  column: { alignSelf: 'center', maxWidth: DEFAULT_CONTAINER_MAX_WIDTH, width: '100%' },
})
