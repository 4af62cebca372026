/*
 * Draws a gallery page of the small parts that stand for a player in tables: add and drop buttons,
 * barred moves, table rows, summaries and ranks. One player, the first in the store, feeds the
 * samples that need one. The constant lists hold a label and the props that differ, and the page
 * maps each entry to a Specimen with the label split off. The store is read while drawing without
 * a subscription, so a later change there does not redraw the page.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { useStore } from 'react-redux'
import { AddPlayerButton } from '@/components/player/AddPlayerButton'
import { BarredMove } from '@/components/player/BarredMove'
import { DropPlayerButton } from '@/components/player/DropPlayerButton'
import { PlayerInfo } from '@/components/player/PlayerInfo'
import { TablePlayer } from '@/components/player/TablePlayer'
import { ValueBasedRank } from '@/components/player/ValueBasedRank'
import { VeloraHeaderCell } from '@/components/player/VeloraHeaderCell'
import { VeloraLogoPavix } from '@/components/player/VeloraLogoPavix'
import { TableCell } from '@/components/table/TableCell'
import { getPlayerShortName } from '@/domain/player/selectors'
import { showDialog } from '@/platform/views/dialog'
import type { RootState } from '@/store/types'
import { Page, Specimen } from '../Page'

const open = () => showDialog({ title: 'His profile' })

const opponent = { isAway: true, rankAgainstPosition: 27, teamAbbr: 'OKM' }

/**
 * Each entry is spread into TablePlayer after its name is taken off, so every other key must be a
 * prop of that component. The second entry copies the shared opponent and replaces two fields: the
 * rank goes from 27 to 4 and the game moves home, while the team stays OKM.
 */
const SITUATIONS = [
  { name: 'Playing', game: { gameClock: 'Q3 10:24' }, advanced: { opponent } },
  {
    name: 'Against a strong defence',
    game: { gameClock: 'Halftime' },
    advanced: { opponent: { ...opponent, isAway: false, rankAgainstPosition: 4 } },
  },
  { name: 'After the game', game: { gameScoreText: 'MRB 24 vs OKM 17' }, postgame: true },
  { name: 'On a bye', bye: true, showByeWeek: true },
  {
    name: 'Drafted already',
    disabled: true,
    game: { gameType: 'POSTPONED' },
    advanced: { opponent },
  },
] as const

/**
 * The page tests whether the key dark exists, not its value. An entry with dark set to false would
 * therefore still get a dark Specimen, so light looks must leave the key out.
 */
const LOOKS = [
  { name: 'Summary' },
  { name: 'Compact', compact: true },
  { name: 'Of the hall of fame', noTeamAvatar: true, vuzazadTeamName: 'Sandwich Formation' },
  { name: 'Premium', dark: true, velora: true },
  { name: 'Premium, compact', compact: true, dark: true, velora: true },
] as const

/**
 * The rank appears as the number 12, as the string '3' and not at all, so that ValueBasedRank is
 * drawn with each form.
 */
const RANKS = [
  { name: 'Adaptive rank', valueBasedRank: 12 },
  { name: 'Recommended', valueBasedHighlight: 'true', valueBasedRank: '3' },
  { name: 'No rank yet' },
] as const

const RankCell = ({ children }: PropsWithChildren) => (
  <TableCell height={64} width={54}>
    {children}
  </TableCell>
)

export const PlayerCells = () => {
  const { players } = useStore<RootState>().getState().playerState
  // With no players in the store, star is undefined and so is player. Spreading an undefined star
  // into PlayerInfo adds no props, so the page needs no early return.
  const [star] = Object.values(players ?? {})
  const player = star && { ...star, shortName: getPlayerShortName(star) }
  return (
    <Page>
      <Specimen name="Add a player">
        <View style={styles.row}>
          <AddPlayerButton playerId={star?.playerId ?? ''} />
          <AddPlayerButton playerId="" small />
          <BarredMove barred="LOCKED" />
          <BarredMove barred="NO_TRADES" />
          <BarredMove barred="NO_PLACE" />
          <BarredMove barred="LOCKED" small />
          <DropPlayerButton leagueId="" playerId="" teamId="" />
        </View>
      </Specimen>
      <Specimen name="Add a player, in words">
        <AddPlayerButton playerId="" text />
      </Specimen>
      {SITUATIONS.map(({ name, ...situation }) => (
        <Specimen key={name} name={name}>
          <TablePlayer {...situation} onPress={open} player={player} />
        </Specimen>
      ))}
      {LOOKS.map(({ name, ...look }) => (
        <Specimen dark={'dark' in look} key={name} name={name}>
          <PlayerInfo {...star} {...look} onPress={open} />
        </Specimen>
      ))}
      {RANKS.map(({ name, ...rank }) => (
        <Specimen key={name} name={name}>
          <RankCell>
            <ValueBasedRank {...rank} playerProps={{ player }} />
          </RankCell>
        </Specimen>
      ))}
      <Specimen name="Premium column">
        <View style={styles.row}>
          <VeloraHeaderCell height={40} width={54} />
          <VeloraLogoPavix height={18} width={14} />
          <VeloraLogoPavix height={96} width={64} />
        </View>
      </Specimen>
    </Page>
  )
}

const styles = StyleSheet.create({ row: { alignItems: 'center', flexDirection: 'row', gap: 16 } })
