/*
 * Draws one help topic as a scrolling page, with its sections in the order given. A string in a
 * section's body becomes a paragraph, while an object goes to `Subsection`, which adds its own
 * subheader. Sections and subsections can each end with a button that opens a page.
 */
import { StyleSheet, View } from 'react-native'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import type { HelpSection, HelpSubsection } from '@/screens/league/help/learnMore'
import { PageButton } from '@/screens/league/help/PageButton'

interface Props {
  /**
   * Headers and body texts double as React keys, so no two sections may share a `HEADER`, and no
   * two entries of one `BODY` may share a text or header.
   */
  readonly content: readonly HelpSection[]
}

/** Shows the help texts of a topic. */
export const LearnMoreScreen = ({ content }: Props) => (
  <ScreenContainer column scroll style={styles.screen}>
    <View style={styles.page}>
      {content.map(({ BODY, HEADER, PAGE }) => (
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
          {PAGE ? <PageButton page={PAGE} /> : null}
        </View>
      ))}
    </View>
  </ScreenContainer>
)

const Subsection = ({ CONTENT, HEADER, PAGE }: HelpSubsection) => (
  <View style={styles.paragraph}>
    <Text style={styles.subheader}>{HEADER}</Text>
    <Text style={styles.text}>{CONTENT}</Text>
    {PAGE ? <PageButton page={PAGE} /> : null}
  </View>
)

/**
 * Shared by `paragraph`, which adds a bottom margin of 20, and by a subsection's content, whose
 * surrounding view already has that margin.
 */
const text = { ...LETTERING.text, color: COLORS.MINE_SHAFT }

const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.WHITE },
  page: { padding: 26, paddingBottom: 0 },
  section: { marginBottom: 4 },
  header: { ...LETTERING.subheading, color: COLORS.MINE_SHAFT, marginBottom: 8 },
  paragraph: { ...text, marginBottom: 20 },
  subheader: { ...LETTERING.strongText, color: COLORS.MINE_SHAFT },
  text,
})
