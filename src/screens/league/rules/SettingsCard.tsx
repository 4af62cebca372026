/*
 * Lays out one card of rules from its description: an explanation, a link to a help topic, a field
 * for each row and a button to a page, in that order. Apart from the rows, a part appears only if
 * the card defines it. Values and edits pass straight through to SettingField.
 */
import { Pressable, StyleSheet } from 'react-native'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import type { LearnMoreTopic } from '../help/learnMore'
import { PageButton } from '../help/PageButton'
import { openTopic } from '../help/topicOf'
import { RuleCard } from '../RuleCard'
import { type RulesFormProps, SettingField } from './SettingField'
import type { CardOfSettings } from './settingCards'

/**
 * The accessibility label names the topic, because the visible words 'Learn More' are the same on
 * each card that has one.
 */
const LearnMore = ({ topic }: { readonly topic: LearnMoreTopic }) => (
  <Pressable
    accessibilityLabel={`Learn More about ${topic.TITLE}`}
    accessibilityRole="button"
    onPress={() => openTopic(topic)}
    style={styles.link}
  >
    <Text>Learn More</Text>
    <Icon color={COLORS.SCORPION} name={ICON_TYPES.INFO} size={24} />
  </Pressable>
)

/**
 * A field's props plus the card, so that what remains after taking out card can be spread onto
 * each SettingField.
 */
interface Props extends RulesFormProps {
  readonly card: CardOfSettings
}

/** The rules of one subject, in a card that opens with a tap. */
export const SettingsCard = ({ card, ...form }: Props) => (
  <RuleCard title={card.title}>
    {card.explanation ? <Text style={styles.explanation}>{card.explanation}</Text> : null}
    {card.topic ? <LearnMore topic={card.topic} /> : null}
    {card.rows.map((row) => (
      <SettingField {...form} key={row.key} row={row} />
    ))}
    {card.page ? <PageButton page={card.page} /> : null}
  </RuleCard>
)

const styles = StyleSheet.create({
  explanation: LETTERING.text,
  link: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 40,
  },
})
