/*
 * Decides what one roster place in a matchup shows. The checks run from the most special case to
 * the normal one: no team, an empty place that just names its slot, an empty place with a warning,
 * and finally the player. The first three share a flat card, and the last is left to
 * `PlayerInMatchup`.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Warning } from '@/components/image/Warning'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { reserveRosterSlotConfig } from '@/domain/constants'
import { BaseMatchupPlayerCard } from './BaseMatchupPlayerCard'
import { type FilledPlace, PlayerInMatchup, type PlayerInMatchupProps } from './PlayerInMatchup'

/**
 * The fields of a filled place, each of which may be missing here, because this card also draws
 * places without a player.
 */
type Place = { readonly [Field in keyof FilledPlace]?: FilledPlace[Field] | undefined }

/**
 * `Omit` removes the required versions of these fields, which would otherwise conflict with the
 * optional ones from `Place`.
 */
interface Props extends Place, Omit<PlayerInMatchupProps, keyof FilledPlace> {
  /** There is no team on this side of the matchup. */
  readonly blank?: boolean | undefined
  readonly empty?: boolean | undefined
  /** The league hasn't drafted yet. */
  readonly predraft?: boolean | undefined
  readonly slotAbbr?: string | undefined
}

/** One roster place in a matchup: the player, the game and the points. */
export const MatchupPlayerCard = (props: Props) => {
  const { blank, dark, empty, player, points, predraft, right, slotAbbr } = props
  const textStyle = [styles.text, dark && styles.onDark]
  if (blank) return <FlatPlace dark={dark} />
  // This must come before the warning, which would otherwise catch these places too. Before the
  // draft any empty slot just shows its abbreviation; afterwards only the reserve slot does, and
  // other empty slots get the warning.
  if (empty && slotAbbr && (predraft || slotAbbr === reserveRosterSlotConfig.abbr)) {
    return (
      <FlatPlace dark={dark}>
        <Text style={textStyle}>{slotAbbr}</Text>
      </FlatPlace>
    )
  }
  // A place that isn't marked as empty but lacks its player or points is shown as empty too. The
  // check also narrows both values for the return below.
  if (empty || !player || !points) {
    return (
      <FlatPlace dark={dark}>
        <View style={[styles.warning, right && styles.mirrored]}>
          <Warning size={16} triangleColor={COLORS.GOLD} />
          <Text style={textStyle}>Empty</Text>
        </View>
      </FlatPlace>
    )
  }
  return <PlayerInMatchup {...props} player={player} points={points} />
}

const FlatPlace = ({
  children,
  dark,
}: {
  readonly children?: ReactNode
  readonly dark: boolean | undefined
}) => (
  <BaseMatchupPlayerCard dark={dark} empty>
    <View style={styles.place}>{children}</View>
  </BaseMatchupPlayerCard>
)

const styles = StyleSheet.create({
  place: { height: 108, justifyContent: 'center', marginHorizontal: 24 },
  text: { ...LETTERING.strongText, textAlign: 'center' },
  onDark: { color: COLORS.WHITE },
  warning: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  mirrored: { flexDirection: 'row-reverse' },
})
