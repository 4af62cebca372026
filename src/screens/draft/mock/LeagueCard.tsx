/*
 * Shows a mock draft as a card that can be pressed, with its scoring, its format and roster, the
 * places taken and the time. Lookup tables turn the league's codes into names. The same four
 * strings make up the visible card and its accessibility label, so a change to one of them reaches
 * both.
 */
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/card/Card'
import { CardItem } from '@/components/card/CardItem'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { READABLE } from '@/components/theme/readable'
import type { MockDraftLeague } from '@/domain/draft/types'
import { draftFormatDisplayNameEnum } from '@/screens/league/draftNames'
import { formattedDate } from '@/util/dates'

interface Props {
  readonly league: MockDraftLeague
  readonly onPress: () => void
}

/**
 * The tables hold just the codes that have a name of their own; the card shows other codes as they
 * come.
 */
const draftRosterSettingsDisplayNameEnum: Readonly<Record<string, string>> = {
  default: 'Default',
  idp: 'IDP',
}
/**
 * 'default' means something else here than for the roster, so the two tables can't be merged.
 */
const draftScoringSettingsDisplayNameEnum: Readonly<Record<string, string>> = {
  default: 'PPR',
  'non-ppr': 'Non-PPR',
}

/** A mock draft in the list. */
export const LeagueCard = ({ league, onPress }: Props) => {
  const { draftFormat, maxTeams, numTeams, rosterSettingsType, scoringSettingsType } = league
  // Without the fallback, a code that the table lacks would read “undefined” on the card.
  // 'non-ppr' becomes “Non-PPR”, and an unlisted code stays as it is.
  const scoring = draftScoringSettingsDisplayNameEnum[scoringSettingsType] ?? scoringSettingsType
  const format = draftFormatDisplayNameEnum[draftFormat] ?? draftFormat
  const roster = draftRosterSettingsDisplayNameEnum[rosterSettingsType] ?? rosterSettingsType
  const kind = `${format} Draft | ${roster} Roster`
  // Teams taken come before the maximum: 5 of 10 gives “5/10 TEAMS”.
  const places = `${numTeams}/${maxTeams} TEAMS`
  // The pattern asks for the time of day only, without a date.
  const time = formattedDate(league.draftDateTime, 'h:mma')
  return (
    <Card accessibilityLabel={[scoring, kind, places, time].join(', ')} onPress={onPress}>
      <CardItem header padding={16}>
        <Text style={styles.title}>{scoring}</Text>
        <View style={styles.line}>
          <Text style={styles.detail}>{kind}</Text>
          <Text style={styles.places}>{places}</Text>
        </View>
      </CardItem>
      <CardItem footer padding={16}>
        <Text style={styles.detail}>{time}</Text>
      </CardItem>
    </Card>
  )
}

/**
 * The line wraps, so a long kind moves the places below it instead of squeezing them. The places
 * keep the caption's lettering except for the font family, which comes from the subheading.
 */
const styles = StyleSheet.create({
  title: { ...LETTERING.subheading, color: COLORS.MINE_SHAFT },
  line: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, justifyContent: 'space-between' },
  detail: { ...LETTERING.caption, color: COLORS.SCORPION },
  places: {
    ...LETTERING.caption,
    color: READABLE.CERULEAN,
    fontFamily: LETTERING.subheading.fontFamily,
  },
})
