/*
 * Lays out an application to a league: whom it goes to, from which address, the message field and,
 * in a second block, the commissioner's own note and details. The caller owns the message: it
 * comes in as `note`, and each edit goes out through `onNoteChange`. Submitting is left to the
 * caller too. The field stops at 1000 letters, which at nine characters each make 9000 in the
 * address.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextInput } from '@/components/textInput/TextInput'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import type { LeagueUsers, VuzazadLeague } from '@/domain/league/types'
import { isolateName } from '@/util/isolateName'
import { CommissionerLine } from '../../../league/information/CommissionerLine'
import { commissionerOf } from '../../../league/information/commissionerOf'

/** The note is sent in the request's address, where one letter can take nine characters. */
const LONGEST_NOTE = 1000

/**
 * `note` is the applicant's message. The commissioner's note is a different text and comes from
 * the league's settings.
 */
interface Props {
  readonly emailAddress: string
  readonly league: VuzazadLeague
  readonly note: string
  readonly onNoteChange: (note: string) => void
  readonly users: LeagueUsers | undefined
}

/** A message to the commissioner, above the commissioner's own note. */
export const ApplicationForm = ({ emailAddress, league, note, onNoteChange, users }: Props) => {
  // `users` can be undefined here, and the result is used without a check, so `commissionerOf` has
  // to return an object in that case too. One lookup serves both the "To:" line and
  // `CommissionerLine`, so they can't name different people.
  const commissioner = commissionerOf(league, users)
  // A league can lack settings. Then, or if the note is empty, its text is left out and the
  // commissioner's line stays.
  const publishNote = league.settings?.publishNote
  return (
    <View style={styles.page}>
      <View style={styles.block}>
        {league.name ? (
          <Text accessibilityRole="header" style={styles.title}>
            Apply to {isolateName(league.name)}
          </Text>
        ) : null}
        <Text style={styles.centred}>
          You must apply to this league. To increase your chances of getting in, write a message to
          the League Commissioner explaining why you want to join.
        </Text>
        <Address label="To:" value={`${isolateName(commissioner.name)} (Commissioner)`} />
        <Address label="From:" value={emailAddress} />
        <TextInput
          accessibilityLabel="Message to commissioner text field"
          label="Message"
          maxLength={LONGEST_NOTE}
          multiline
          numberOfLines={4}
          onChangeText={onNoteChange}
          placeholder="Write a message..."
          placeholderTextColor={COLORS.MINE_SHAFT}
          testID="MESSAGE_TO_COMMISSIONER_TEXT_FIELD"
          value={note}
        />
      </View>
      <View style={styles.block}>
        {publishNote ? <Text style={styles.centred}>{publishNote}</Text> : null}
        <CommissionerLine {...commissioner} />
      </View>
    </View>
  )
}

/**
 * Label and value have different letterings, so they are aligned on the baseline. The value can
 * shrink, which lets a long address wrap instead of running out of the row.
 */
const Address = ({ label, value }: { readonly label: string; readonly value: string }) => (
  <View style={styles.address}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
)

/**
 * The blocks are white and `page` has no colour of its own, so the gap between them shows what
 * lies behind.
 */
const styles = StyleSheet.create({
  page: { gap: 8 },
  block: { backgroundColor: COLORS.WHITE, gap: 16, padding: 16 },
  title: { ...LETTERING.title, color: COLORS.MINE_SHAFT, textAlign: 'center' },
  centred: { ...LETTERING.text, color: COLORS.MINE_SHAFT, textAlign: 'center' },
  address: { alignItems: 'baseline', flexDirection: 'row', gap: 8 },
  label: { ...LETTERING.strongText, color: COLORS.MINE_SHAFT },
  value: { ...LETTERING.caption, color: COLORS.SCORPION, flexShrink: 1 },
})
