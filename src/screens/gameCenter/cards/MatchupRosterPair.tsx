import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { keepUnchanged } from '@/util/deepMerge'
import { MatchupPlayerCard } from './MatchupPlayerCard'
import type { MatchupPlace } from './matchupRosterView'
import type { PlayerInMatchupProps } from './PlayerInMatchup'

type OfCard = 'adConfig' | 'analytics' | 'dark' | 'hidePlayerStories' | 'onPlayerTap' | 'playerIds'

export interface MatchupRosterPairProps extends Pick<PlayerInMatchupProps, OfCard> {
  /** None where the away team has fewer places. */
  readonly away: MatchupPlace | undefined
  readonly home: MatchupPlace | undefined
  readonly predraft?: boolean | undefined
}

/** The same place of both teams. */
export const MatchupRosterPair = memo(
  ({ away, home, ...card }: MatchupRosterPairProps) => (
    <View style={styles.pair}>
      <View style={styles.cell}>
        {away ? <MatchupPlayerCard {...card} {...away} isAway /> : null}
      </View>
      <View style={styles.cell}>
        {home ? <MatchupPlayerCard {...card} {...home} right /> : null}
      </View>
    </View>
  ),
  (before, now) => keepUnchanged(before, now) === before,
)

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 8, marginBottom: 8 },
  cell: { flex: 1 },
})
