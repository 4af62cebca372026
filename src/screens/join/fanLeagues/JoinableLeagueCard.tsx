/*
 * Draws one league as a card that can be pressed: its name, its draft, how many teams it has and,
 * if there is one, its note below. It keeps no state and leaves the effect of a press to the
 * caller. The line about the draft comes from `draftText`, which also covers an unknown date or
 * format.
 */
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/card/Card'
import { CardItem } from '@/components/card/CardItem'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { READABLE } from '@/components/theme/readable'
import type { JoinableLeague } from '@/domain/league/types'
import { draftFormatDisplayNameEnum } from '@/screens/league/draftNames'
import { formattedDate } from '@/util/dates'
import { isolateName } from '@/util/isolateName'

interface Props {
  readonly league: JoinableLeague
  readonly onPress: () => void
  readonly testID?: string
}

/**
 * A format without a display name leaves the first word empty, so "undefined" never gets into the
 * text.
 */
const draftText = ({ draftDateTime, draftFormat, draftType }: JoinableLeague) => {
  // An offline draft gets no time, even if the league has one. An empty text, from here or from
  // `formattedDate`, ends up as "Date TBD", as in "Standard Draft: Date TBD".
  const moment = draftType === 'offline' ? '' : formattedDate(draftDateTime, 'MMM d, h:mma')
  return `${draftFormatDisplayNameEnum[draftFormat] ?? ''} Draft: ${moment || 'Date TBD'}`
}

/** A league from the directory, with its commissioner's note. */
export const JoinableLeagueCard = ({ league, onPress, testID }: Props) => {
  // In the label the name stands between other words, so it goes through `isolateName` and a
  // missing one becomes empty. In the card it stands alone and is cut after two lines.
  const { maxTeams, name, note, numTeams } = league
  return (
    <Card
      accessibilityLabel={`Join ${isolateName(name ?? '')} league`}
      floating
      onPress={onPress}
      testID={testID}
    >
      <CardItem divider={note !== ''} header padding={16}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <View style={styles.facts}>
          <Text style={styles.draft}>{draftText(league)}</Text>
          <Text style={styles.teams}>{`${numTeams}/${maxTeams} Teams`}</Text>
        </View>
      </CardItem>
      {note ? (
        <CardItem footer padding={16}>
          <Text style={styles.note}>{note}</Text>
        </CardItem>
      ) : null}
    </Card>
  )
}

const styles = StyleSheet.create({
  name: { ...LETTERING.subheading, color: COLORS.MINE_SHAFT },
  facts: { flexDirection: 'row', gap: 8, justifyContent: 'space-between' },
  draft: { ...LETTERING.text, color: COLORS.SCORPION, flexShrink: 1 },
  teams: { ...LETTERING.strongText, color: READABLE.CERULEAN },
  note: { ...LETTERING.text, color: COLORS.SCORPION },
})
