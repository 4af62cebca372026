import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import type { HelpSection, HelpSubsection } from '@/screens/league/help/learnMore'

interface Props {
  readonly content: readonly HelpSection[]
}

/** Shows the help texts of a topic. */
export const LearnMoreScreen = ({ content }: Props) => (
  <ScreenContainer column scroll style={styles.screen}>
    <View style={styles.page}>
      {content.map(({ BODY, HEADER }) => (
        <View key={HEADER} style={styles.section}>
          <Text accessibilityRole="header" style={styles.header}>
            {HEADER}
          </Text>
          {BODY?.map((entry) =>
            typeof entry === 'string' ? (
              <Text key={entry} style={styles.paragraph}>
                {entry}
              </Text>
            ) : (
              <Subsection key={entry.HEADER} {...entry} />
            ),
          )}
        </View>
      ))}
    </View>
  </ScreenContainer>
)

const Subsection = ({ CONTENT, HEADER, PAGE }: HelpSubsection) => (
  <View style={styles.paragraph}>
    <Text style={styles.subheader}>{HEADER}</Text>
    <Text style={styles.text}>{CONTENT}</Text>
    {PAGE ? (
      <View style={styles.button}>
        <Button
          accessibilityLabel={PAGE.TITLE}
          onPress={() => debouncedNavigate(SCREENS.WEB_VIEW.KEY, PAGE)}
          text
        >
          {PAGE.TITLE}
        </Button>
      </View>
    ) : null}
  </View>
)

const text = { ...LETTERING.text, color: COLORS.MINE_SHAFT }

const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.WHITE },
  page: { padding: 26, paddingBottom: 0 },
  section: { marginBottom: 4 },
  header: { ...LETTERING.subheading, color: COLORS.MINE_SHAFT, marginBottom: 8 },
  paragraph: { ...text, marginBottom: 20 },
  subheader: { ...LETTERING.strongText, color: COLORS.MINE_SHAFT },
  text,
  button: { marginTop: 8 },
})
