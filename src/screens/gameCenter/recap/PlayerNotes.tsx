/*
 * Draws the notes of a recap, one block per team with a row for each noted player. `PlayerNotes`
 * filters each team's players and hands the remaining ones to `PlayerNote`, which relies on that
 * filter for a note to show. A team with no such players still shows its name.
 */
import { StyleSheet, View } from 'react-native'
import { PlayerAvatar } from '@/components/player/PlayerAvatar'
import { logoDisc, QORTeamLogo } from '@/components/player/QORTeamLogo'
import { Points } from '@/components/points/Points'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { formatPoints } from '@/domain/points/points'
import type { BothTeams, RecapPlayer } from './matchupRecap'
import { RecapSection } from './RecapSection'

/** Difference makers are left out, since they have their own card. */
const isNoted = ({ isDifferenceMaker, notes }: RecapPlayer) =>
  isDifferenceMaker === false && notes.length > 0

/**
 * The filter compares the flag with `false` itself, so a player whose flag is missing is left out
 * just like a difference maker.
 */
export const PlayerNotes = ({ teams }: { readonly teams: BothTeams }) => (
  <RecapSection title="Player Notes">
    {teams.map(({ id, name, players }) => (
      <View key={id} style={styles.team}>
        <Text style={LETTERING.subheading}>{name}</Text>
        {players.filter(isNoted).map((player) => (
          <PlayerNote key={player.id} player={player} />
        ))}
      </View>
    ))}
  </RecapSection>
)

const PlayerNote = ({ player }: { readonly player: RecapPlayer }) => {
  const { clubAbbr, name, notes, points, position, projectedPoints, qorGlobalEntityId } = player
  // Only the first note is shown and read out; with two notes the second doesn't appear.
  const [note] = notes
  const figures = [formatPoints(points), formatPoints(projectedPoints)]
  // In the spoken label `join` turns a missing value into an empty text. The visible line filters
  // such values out first, so a player without a club shows the position alone, with no dangling
  // dash.
  return (
    <View
      accessibilityLabel={[name, clubAbbr, position, ...figures, note].join(' ')}
      accessible
      style={styles.note}
    >
      <View style={styles.row}>
        {/* Without the rank, for the same reasons as in `PlayerHeadline`. */}
        <PlayerAvatar hidePlayerStories hideRank playerId={qorGlobalEntityId} size={52} />
        <QORTeamLogo {...logoDisc} teamAbbr={clubAbbr} />
        <View style={styles.player}>
          <Text numberOfLines={1} style={LETTERING.strongText}>
            {name}
          </Text>
          <Text style={styles.quiet}>{[clubAbbr, position].filter(Boolean).join(' - ')}</Text>
        </View>
        <View>
          <Points justifyContent="flex-end" small value={points} />
          <Text style={[styles.quiet, styles.projected]}>{formatPoints(projectedPoints)}</Text>
        </View>
      </View>
      <Text sentences style={styles.text}>
        {note}
      </Text>
    </View>
  )
}

/**
 * `player` takes the width left over in the row, which keeps the points at the right edge and cuts
 * a long name instead of moving them.
 */
const styles = StyleSheet.create({
  team: { marginTop: 16 },
  note: {
    borderBottomColor: rgba(COLORS.BLACK, 0.04),
    borderBottomWidth: 1,
    paddingVertical: 12,
  },
  row: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  player: { flex: 1 },
  quiet: { ...LETTERING.caption, color: COLORS.SCORPION },
  projected: { textAlign: 'right' },
  text: { ...LETTERING.text, marginTop: 8 },
})
