/*
 * Shows the help on one topic as a list of sections, each with a header, its paragraphs and
 * possibly a button to a web page. The store decides which of the topic's two texts is used: the
 * manager of the selected league reads the commissioner's, and everyone else the members'. The
 * topic itself comes in as a prop, and without one a short notice takes its place.
 */
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { isLeagueManager } from '@/domain/league/roles'
import { getSelectedLeague } from '@/domain/selected/selectors'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import type { LearnMoreTopic } from './learnMore'
import { PageButton } from './PageButton'

/**
 * Depends on the league that is selected now, not on the topic, so the text can change when
 * another league is selected.
 */
const connector = connect((state: RootState) => ({
  isManager: isLeagueManager({
    league: getSelectedLeague(state),
    userId: getUserId(state.userState),
  }),
}))

interface Props extends ConnectedProps<typeof connector> {
  /**
   * Undefined if the title in the route matches no topic. Headers and paragraphs are used as React
   * keys, so a list can't repeat a header, nor a section a paragraph.
   */
  readonly topic: LearnMoreTopic | undefined
}

/** Help on a topic such as the draft, with separate texts for commissioners and other members. */
export const BaseLearnMoreScreen = ({ isManager, topic }: Props) => (
  <ScreenContainer column scroll style={styles.screen} testID="LEARN_MORE_SCREEN">
    <View style={styles.page}>
      {topic ? (
        topic.CONTENT[isManager ? 'COMMISSIONER' : 'NON_COMMISSIONER'].map(
          ({ BODY, HEADER, PAGE }) => (
            <View key={HEADER} style={styles.section}>
              <Text accessibilityRole="header" style={styles.header}>
                {HEADER}
              </Text>
              {BODY?.map((paragraph) => (
                <Text key={paragraph} style={[styles.text, isManager && styles.apart]}>
                  {paragraph}
                </Text>
              ))}
              {PAGE ? <PageButton page={PAGE} /> : null}
            </View>
          ),
        )
      ) : (
        <Text style={styles.text}>There’s no help on this topic yet.</Text>
      )}
    </View>
  </ScreenContainer>
)

/**
 * `BaseLearnMoreScreen` takes `isManager` as a plain prop, but a section with a page still needs
 * the store for its button.
 */
export const LearnMoreScreen = connector(BaseLearnMoreScreen)

/**
 * `apart` is added to paragraphs for managers, with 20 below each. For members the paragraphs
 * follow each other without a gap, and sections are 4 apart.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.WHITE },
  page: { padding: 16 },
  section: { marginBottom: 4 },
  header: { ...LETTERING.subheading, color: COLORS.MINE_SHAFT, marginBottom: 8 },
  text: { ...LETTERING.text, color: COLORS.MINE_SHAFT },
  apart: { marginBottom: 20 },
})
