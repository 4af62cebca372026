/*
 * Shows a row of cards with the most added players of one position, and a carousel to choose that
 * position. The choice is local state, checked against the league's positions at each render, and
 * is passed down to a connected row that selects the players from the store. This component
 * doesn't load anything: the parent does that and reports only `isLoading`. Until cards can be
 * drawn, numbered empty places fill the row.
 */
import { memo, useDeferredValue, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { FilterCarousel } from '@/components/filterCarousel/FilterCarousel'
import { TopPlayerCard } from '@/components/player/TopPlayerCard'
import { addPlayersScreenStyles } from '@/components/statsTable/statsTableStyles'
import { rosterSlotPositionIds } from '@/domain/constants'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import { openPlayerProfile } from '@/navigation/openPlayerProfile'
import { CardRow } from '@/screens/gameCenter/scoreboard/CardRow'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { range } from '@/util/values'
import { createMostAddedView, MOST_ADDED_COUNT, type MostAddedPlayer } from './mostAdded'

const { players: pageView } = trackingValues.view

interface Props {
  readonly isLoading: boolean
  readonly positionIds: readonly string[]
}

/**
 * Turns roster slot ids into position names in the same order. Slots without an entry in the table
 * are dropped, so the result can be shorter than the input or empty.
 */
const positionsOf = (positionIds: readonly string[]) =>
  positionIds.flatMap((id) => rosterSlotPositionIds[id] ?? [])

interface FilterProps extends Pick<Props, 'positionIds'> {
  readonly selected: string
  readonly onChoose: (position: string) => void
}

/**
 * `setPosition` keeps its identity between renders, so this carousel is drawn again only when the
 * slots or the selection change, not when `isLoading` does.
 */
const PositionFilter = memo(({ onChoose, positionIds, selected }: FilterProps) => (
  <FilterCarousel
    onOptionPress={onChoose}
    options={positionsOf(positionIds).map((label) => ({ label, value: label }))}
    paddingHorizontal={8}
    selectedOption={selected}
  />
))

/** The players whom managers of all leagues add most, by position. */
export const MostAddedPlayers = memo(({ isLoading, positionIds }: Props) => {
  useLanguage()
  // Keeps the user's choice even if the league lacks that position. With positions RB and WR, the
  // initial QB isn't found and RB is shown. The state stays QB, so QB is shown again if the
  // league's positions come to include it.
  const [position, setPosition] = useState('QB')
  const positions = positionsOf(positionIds)
  // Not every league plays with every position.
  const shown = positions.includes(position) ? position : (positions[0] ?? '')
  return (
    <View style={styles.section}>
      <SectionHeader paddingHorizontal={8}>
        <SectionHeaderSubhead>
          {i18nService.t('addPlayersScreen.mostAddedPlayers')}
        </SectionHeaderSubhead>
      </SectionHeader>
      <PositionFilter onChoose={setPosition} positionIds={positionIds} selected={shown} />
      <PlayersOfPosition isLoading={isLoading} position={shown} />
    </View>
  )
})

/**
 * Each mounted row gets its own selector, which receives the position through `ownProps`.
 */
const connector = connect(() => {
  const getPlayers = createMostAddedView()
  return (state: RootState, ownProps: { readonly position: string }) => ({
    players: getPlayers(state, ownProps),
  })
})

/**
 * An entry may lack a player id, so its rank serves as the key and such cards still differ from
 * one another.
 */
const keyOf = ({ player, rank }: MostAddedPlayer) => player.playerId || String(rank)

const { width: cardWidth } = addPlayersScreenStyles.mostAddedPlayer
const PLACES = range(1, MOST_ADDED_COUNT)

/** Shown until the players are. */
const EmptyPlaces = memo(() => {
  // Only as many places are made as fit the window, rounded up so that the last one can be cut off
  // at the edge. With a window of 390 and cards of 120, 3.25 becomes 4. The slice can't give more
  // than `PLACES` holds.
  const { width } = useWindowDimensions()
  return (
    <CardRow
      cardWidth={cardWidth}
      data={PLACES.slice(0, Math.ceil(width / cardWidth))}
      keyOf={String}
      renderCard={(rank) => <TopPlayerCard empty rank={rank} />}
    />
  )
})

interface RowProps extends ConnectedProps<typeof connector> {
  readonly isLoading: boolean
}

const PlayersOfPosition = connector(({ isLoading, players }: RowProps) => {
  // Players in the store count more than `isLoading`, so a refresh keeps the present cards. When
  // the first players arrive, `isDrawn` is still false for one render and the empty places stay;
  // the deferred render then draws the cards. If loading ends without players, the row is simply
  // empty. On a mount with players already there, both values are true at once.
  const hasCome = players.length > 0
  // Draws the cards later, so that the search results below them appear first.
  const isDrawn = useDeferredValue(hasCome)
  return (hasCome ? !isDrawn : isLoading) ? (
    <EmptyPlaces />
  ) : (
    <CardRow
      cardWidth={cardWidth}
      data={players}
      keyOf={keyOf}
      renderCard={(entry) => <AddedPlayer entry={entry} players={players} />}
    />
  )
})

const AD = { iuSection: 'video/myteam/players', title: 'players' }

/**
 * `players` is the whole row, which each card needs in order to open the profile with all of its
 * neighbours.
 */
interface CardProps {
  readonly entry: MostAddedPlayer
  readonly players: readonly MostAddedPlayer[]
}

/**
 * A card without a player id gets no press handler, because there is no profile to open. The row
 * is reduced to names and ids only when the card is pressed.
 */
const AddedPlayer = memo(({ entry, players }: CardProps) => {
  const { playerId } = entry.player
  const open = () =>
    openPlayerProfile({
      focusedPlayer: playerId,
      fromAnalytics: pageView,
      players: players.map(({ player: { firstName, lastName, playerId } }) => ({
        firstName,
        lastName,
        playerId,
      })),
    })
  return (
    <TopPlayerCard
      {...entry}
      adConfig={AD}
      analytics={pageView}
      onPress={playerId ? open : undefined}
      playerIds={players.map(({ player }) => player.playerId)}
    />
  )
})

const styles = StyleSheet.create({ section: { gap: 8 } })
