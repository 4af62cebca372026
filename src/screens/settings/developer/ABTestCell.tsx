/*
 * Shows one A/B test as a card with a button for each of its experiences, and below them the
 * descriptions that exist. Incomplete experiences are filtered out first, so the buttons and
 * descriptions work from the same list. Pressing a button passes the choice to the parent, which
 * owns the test's state.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Card } from '@/components/card/Card'
import { Text } from '@/components/text/Text'
import { LETTERING } from '@/components/theme/lettering'
import type { ABTest } from '@/config/abtests/ABTestService'
import type { Experience } from '@/config/abtests/abTestTargets'

/** Leaves out experiences without an id or title, which the targeting service may send. */
const choicesOf = (experiences: readonly Experience[]) =>
  experiences.flatMap(({ description, id, title }) =>
    typeof id === 'string' && id && typeof title === 'string' && title
      ? [{ description: typeof description === 'string' ? description : '', id, title }]
      : [],
  )

interface Props {
  readonly abTest: ABTest
  /**
   * Takes the test's id first and the chosen experience's id second. That second value is what
   * `abTest.experienceType` is compared with to mark the current choice.
   */
  readonly overrideExperience: (id: string, experienceType: string) => void
}

/**
 * Of three experiences, where one has no title and another has no description, two buttons and one
 * description remain. A missing description doesn't remove a choice, but a missing title does,
 * because the button would have no label.
 */
export const ABTestCell = ({ abTest, overrideExperience }: Props) => {
  const choices = choicesOf(Object.values(abTest.experiences))
  return (
    <Card>
      <View style={styles.content}>
        <Text style={styles.title}>{abTest.title}</Text>
        <View style={styles.choices}>
          {choices.map(({ id, title }) => (
            <View key={id} style={styles.choice}>
              <Button
                accessibilityLabel={title}
                filter
                onPress={() => overrideExperience(abTest.id, id)}
                reverse={id === abTest.experienceType}
              >
                {title}
              </Button>
            </View>
          ))}
        </View>
        {choices
          .filter(({ description }) => description)
          .map(({ description, id, title }) => (
            <Text key={id} style={styles.description}>
              <Text style={styles.name}>{title}: </Text>
              {description}
            </Text>
          ))}
      </View>
    </Card>
  )
}

/**
 * `flex: 1` gives the choices equal shares of the row, so two buttons take half the width each and
 * four take a quarter each.
 */
const styles = StyleSheet.create({
  content: { margin: 8, padding: 4 },
  title: LETTERING.subheading,
  choices: { flexDirection: 'row', marginVertical: 8 },
  choice: { flex: 1, paddingHorizontal: 4 },
  description: LETTERING.caption,
  name: LETTERING.strongCaption,
})
