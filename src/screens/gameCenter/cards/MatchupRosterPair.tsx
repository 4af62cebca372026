/*
 * Draws one row of the lineups, with the away team's place on the left and the home team's on the
 * right. Each half keeps its width even without a place, so the other team's card stays on its
 * side.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { keepUnchanged } from '@/util/deepMerge'
import { MatchupPlayerCard } from './MatchupPlayerCard'
import type { MatchupPlace } from './matchupRosterView'
import type { PlayerInMatchupProps } from './PlayerInMatchup'

type OfCard = 'adConfig' | 'analytics' | 'dark' | 'hidePlayerStories' | 'onPlayerTap' | 'playerIds'

export interface MatchupRosterPairProps extends Pick<PlayerInMatchupProps, OfCard> {
  /** `undefined` if the away team has fewer places. */
  readonly away: MatchupPlace | undefined
  readonly home: MatchupPlace | undefined
  readonly predraft?: boolean | undefined
}

/** The same roster place of both teams. */
export const MatchupRosterPair = ({ away, home, ...card }: MatchupRosterPairProps) => (
  <View style={styles.pair}>
    <Cell {...card} isAway place={away} />
    <Cell {...card} place={home} right />
  </View>
)

interface CellProps extends Omit<MatchupRosterPairProps, 'away' | 'home'> {
  readonly isAway?: boolean
  readonly place: MatchupPlace | undefined
  readonly right?: boolean
}

/**
 * Compares the content of the props instead of their identity: the card is skipped if
 * `keepUnchanged` gives back the very object `before`. A new `adConfig` object with equal content
 * therefore doesn't redraw it.
 */
const Cell = memo(
  ({ place, ...card }: CellProps) => (
    <View style={styles.cell}>{place ? <MatchupPlayerCard {...card} {...place} /> : null}</View>
  ),
  (before, now) => keepUnchanged(before, now) === before,
)

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 8, marginBottom: 8 },
  cell: { flex: 1 },
})
