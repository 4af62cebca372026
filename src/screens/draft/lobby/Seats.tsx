/*
 * Draws the places of a league as discs, the filled ones in front. Only the index decides what a
 * place shows: with 3 of 10 filled, the first reads “You”, the next two “Joined” and the other
 * seven “Open”. The group is hidden from screen readers, so a screen that uses it has to give the
 * count as text too.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'

interface Props {
  readonly count: number
  /**
   * With 0, the first place reads “Open” as well.
   */
  readonly filled: number
}

/** The league's places, the user's first. The server doesn't say who the others are. */
export const Seats = ({ count, filled }: Props) => (
  <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.seats}>
    {Array.from({ length: count }, (_, index) => (
      <Seat isFilled={index < filled} key={String(index)} name={index === 0 ? 'You' : 'Joined'} />
    ))}
  </View>
)

const Seat = ({ isFilled, name }: { readonly isFilled: boolean; readonly name: string }) => (
  <View style={styles.seat}>
    <View style={[styles.disc, isFilled && styles.filled]}>
      {isFilled ? (
        <Icon color={COLORS.WHITE} name={ICON_TYPES.VUZAZAD_PLAYER_SINGLE} size={24} />
      ) : null}
    </View>
    <Text style={[styles.name, isFilled && styles.joined]}>{isFilled ? name : 'Open'}</Text>
  </View>
)

/**
 * Half of it is the corner radius, 24 for 48, which makes the square a circle.
 */
const SIZE = 48

/**
 * A width of 20% puts five seats in a row, so ten places take two rows. Only the rows have a gap,
 * since a gap between columns would push the fifth seat onto the next line.
 */
const styles = StyleSheet.create({
  seats: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: 24, rowGap: 24 },
  seat: { alignItems: 'center', gap: 4, width: '20%' },
  disc: {
    alignItems: 'center',
    borderColor: rgba(COLORS.BLACK, 0.16),
    borderRadius: SIZE / 2,
    borderStyle: 'dashed',
    borderWidth: 2,
    height: SIZE,
    justifyContent: 'center',
    width: SIZE,
  },
  filled: { backgroundColor: COLORS.JADE, borderColor: COLORS.JADE, borderStyle: 'solid' },
  name: { ...LETTERING.caption, color: COLORS.SCORPION },
  joined: { ...LETTERING.strongCaption, color: COLORS.MINE_SHAFT },
})
