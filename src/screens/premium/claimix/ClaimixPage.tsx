/*
 * Shows one tab's players in a section list, with the filters, the loading message and the failure
 * notice in the list's header. The connector builds the sections from the store together with the
 * lists and filters of `tool`, which the parent owns and passes to each tab. A press on a row goes
 * through `open` to a thunk, which turns the tab's person ids into player ids and opens the
 * profile. The header draws the first section's heading, and the list draws the others.
 */
import { useCallback } from 'react'
import { ActivityIndicator, RefreshControl, StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { RowButtons } from '@/components/button/RowButtons'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { SectionList } from '@/components/scroll/sectionList'
import { EmptyList } from '@/components/table/EmptyList'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { DEFAULT_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'
import { getVuzazadPlayerId } from '@/domain/player/selectors'
import { i18nService } from '@/i18n/i18nService'
import { openPlayerProfile } from '@/navigation/openPlayerProfile'
import type { AppThunk, RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { ClaimixHeader } from './ClaimixHeader'
import type { ClaimixView } from './claimixView'
import { PlayerRow, type PlayerRowProps } from './PlayerRow'
import { SectionHeading } from './SectionHeading'
import { type ClaimixTab, createSections } from './suggestedSections'
import type { Claimix } from './useClaimix'

const { claimixBestAvailable, claimixLineup } = trackingValues.view

/** Opens a player's profile. The user can swipe on to the tab's other players. */
const openSuggestedPlayers =
  (tab: ClaimixTab, focusedPlayer: string, personIds: readonly string[]): AppThunk<void> =>
  (_dispatch, getState) => {
    // The ids are looked up at the moment of the press, so the thunk sees the current store and
    // the rows needn't carry the whole list.
    const { playerState } = getState()
    // `?? []` makes `flatMap` drop a person who has no player id in the store. If three persons
    // map to '21', nothing and '22', the result is ['21', '22'].
    const playerIds = personIds.flatMap(
      (qorGlobalEntityId) => getVuzazadPlayerId({ playerState, qorGlobalEntityId }) ?? [],
    )
    // The `Set` removes repeated ids and keeps the order of first appearance, so the user doesn't
    // swipe to the same profile twice: '21', '22', '21' becomes '21', '22'.
    openPlayerProfile({
      focusedPlayer,
      fromAnalytics: tab === 'lineup' ? claimixLineup : claimixBestAvailable,
      players: [...new Set(playerIds)].map((playerId) => ({ playerId })),
    })
  }

interface OwnProps {
  readonly tab: ClaimixTab
  readonly tool: Claimix
  readonly view: ClaimixView
}

/**
 * The outer function runs once for each mounted page, which gives each tab its own selector from
 * `createSections`. One selector shared by both tabs would mix their results.
 */
const connector = connect(
  (_state: RootState, { tab }: OwnProps) => {
    // `tab` is read here just once, so a mounted page must keep its tab. Later changes of `tab`
    // wouldn't reach `getSections`.
    const getSections = createSections(tab)
    return (state: RootState, { tool }: OwnProps) => getSections(state, tool.lists, tool.filters)
  },
  { openSuggestedPlayers },
)

type Props = OwnProps & ConnectedProps<typeof connector>

/**
 * The list's keys and the order given to `RowButtons` both come from this function, so they agree
 * on which row is which. It uses the global id because `playerId` can be absent.
 */
const keyOf = ({ player }: PlayerRowProps) => player.qorGlobalEntityId

/**
 * Before the draft, the body text says that players come later. After it, the text says that
 * nobody matches.
 */
const NoPlayers = ({ isBeforeDraft }: Pick<ClaimixView, 'isBeforeDraft'>) => (
  <EmptyList
    body={i18nService.t(isBeforeDraft ? 'velora.afterDraft' : 'velora.claimix.nobody')}
    header={i18nService.t('addPlayersScreen.noPlayersFoundFilter')}
    iconName={ICON_TYPES.VUZAZAD_PLAYER_MULTI}
    iconSize={116}
  />
)

const LoadingSuggestions = ({ message }: { readonly message: string }) => (
  <View
    accessibilityLiveRegion="polite"
    // Otherwise, Android removes the view and reads nothing out.
    collapsable={false}
    style={styles.loading}
  >
    <ActivityIndicator accessibilityLabel="Loading" color={COLORS.CERULEAN} size="large" />
    <Text style={styles.message}>{message}</Text>
  </View>
)

/** A tab of the waiver tool: the filters with the players below. */
const BaseClaimixPage = (props: Props) => {
  const { openSuggestedPlayers, personIds, sections, tab, tool, view } = props
  const isLoading = tool.status === 'loading'
  const hasFailed = tool.status === 'failed'
  // `PlayerRow` is memoized, so a new function on each render would redraw every row. This one
  // changes only with the tab, the ids or the action.
  const open = useCallback(
    (playerId: string) => openSuggestedPlayers(tab, playerId, personIds),
    [openSuggestedPlayers, personIds, tab],
  )
  // During a load there is no first section, so the header gets no title and the list gets no
  // rows. After a failure, the sections stay as they are, below the notice. `renderSectionHeader`
  // compares with this same object to avoid drawing the first heading twice.
  const [first] = isLoading ? [] : sections
  return (
    <RowButtons order={sections.flatMap(({ data }) => data.map(keyOf))}>
      <SectionList
        contentContainerStyle={styles.column}
        keyExtractor={keyOf}
        ListEmptyComponent={
          isLoading || hasFailed ? null : <NoPlayers isBeforeDraft={view.isBeforeDraft} />
        }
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
    </RowButtons>
  )
}

export const ClaimixPage = connector(BaseClaimixPage)

const styles = StyleSheet.create({
  // In wider rows, the figures would be too far from the players' names.
  column: { alignSelf: 'center', maxWidth: DEFAULT_CONTAINER_MAX_WIDTH, width: '100%' },
  loading: { alignItems: 'center', gap: 20, paddingHorizontal: 16, paddingTop: 200 },
  message: { textAlign: 'center' },
})
