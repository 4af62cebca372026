/*
 * Renders a block with up to three parts: the league's name as a header, the published note and
 * the commissioner line. A part without text is left out, so the `gap` of the block leaves no hole
 * for it.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import type { LeagueUsers, VuzazadLeague } from '@/domain/league/types'
import { CommissionerLine } from './CommissionerLine'
import { commissionerOf } from './commissionerOf'

interface Props {
  readonly league: VuzazadLeague
  readonly users: LeagueUsers | undefined
}

/** The league's name, and its commissioner with their note. */
export const LeagueIntroduction = ({ league, users }: Props) => {
  const { name, settings } = league
  // Only the name decides whether the commissioner line appears: the picture has a default, so it
  // can't serve as a sign that a commissioner was found.
  const commissioner = commissionerOf(league, users)
  return (
    <View style={styles.block}>
      {name ? (
        <Text accessibilityRole="header" style={styles.name}>
          {name}
        </Text>
      ) : null}
      {settings?.publishNote ? <Text style={styles.note}>{settings.publishNote}</Text> : null}
      {commissioner.name ? <CommissionerLine {...commissioner} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { backgroundColor: COLORS.WHITE, gap: 16, padding: 16 },
  name: { ...LETTERING.title, color: COLORS.MINE_SHAFT, textAlign: 'center' },
  note: { ...LETTERING.text, color: COLORS.MINE_SHAFT, textAlign: 'center' },
})
