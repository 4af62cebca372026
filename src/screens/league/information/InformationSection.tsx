/*
 * Puts a titled header above a white block with the section's content. With a topic, the header
 * also gets an icon that opens the help on it.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderTitle } from '@/components/card/SectionHeaderTitle'
import { InfoIcon } from '@/components/icons/InfoIcon'
import { COLORS } from '@/components/theme/colors'
import type { LearnMoreTopic } from '../help/learnMore'
import { openTopic } from '../help/topicOf'

interface Props {
  readonly title: string
  /** Help on this section, which opens from an icon. */
  readonly topic?: LearnMoreTopic | undefined
}

/**
 * `openTopic` passes on the title alone, so a topic given here must also be in the list in
 * `topicOf`; otherwise the help screen says that there is no help yet. The fragment makes the
 * header and the block direct children of the parent's layout.
 */
export const InformationSection = ({ children, title, topic }: PropsWithChildren<Props>) => (
  <>
    <SectionHeader paddingHorizontal={16}>
      <SectionHeaderTitle uppercase={false}>{title}</SectionHeaderTitle>
      {topic ? (
        <View style={styles.help}>
          <InfoIcon
            accessibilityLabel={`Learn More about ${topic.TITLE}`}
            onPress={() => openTopic(topic)}
          />
        </View>
      ) : null}
    </SectionHeader>
    <View style={styles.block}>{children}</View>
  </>
)

/**
 * `top` moves the icon down by 4 without changing the height of the header.
 */
const styles = StyleSheet.create({
  block: { backgroundColor: COLORS.WHITE },
  // The title stands below the middle of its header.
  help: { top: 4 },
})
