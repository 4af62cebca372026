/*
 * Draws a header with the brand mark, a title and, if given, a help button and a text, and puts
 * the children after it. Header and children are siblings in a fragment, so the header's measured
 * position is relative to the view that holds the section, and that view's layout applies to both.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { VeloraLogoText } from '../claimix/VeloraLogoText'
import { HelpButton } from './HelpButton'
import type { HelpTopic } from './learnMore'

interface Props extends Pick<ViewProps, 'onLayout'> {
  readonly title: string
  /**
   * Without a topic the header has no help button.
   */
  readonly learnMoreKey?: HelpTopic
  readonly text?: string | undefined
}

/** The section of one premium tool. `onLayout` measures the section's header. */
export const FeatureSection = ({
  children,
  learnMoreKey,
  onLayout,
  text,
  title,
}: PropsWithChildren<Props>) => (
  <>
    <View onLayout={onLayout} style={styles.header}>
      <View style={styles.row}>
        <View style={styles.titles}>
          <View style={styles.brand}>
            <VeloraLogoText width={80} />
          </View>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        </View>
        {learnMoreKey ? <HelpButton color={COLORS.MINE_SHAFT} topic={learnMoreKey} /> : null}
      </View>
      {text ? <Text body>{text}</Text> : null}
    </View>
    {children}
  </>
)

/**
 * The titles take the free width, which pushes the help button to the right edge, level with the
 * bottom of the title. Their flex-start alignment keeps the brand's background as narrow as the
 * logo.
 */
const styles = StyleSheet.create({
  header: { gap: 8, padding: 16, paddingTop: 24 },
  row: { alignItems: 'flex-end', flexDirection: 'row', gap: 16 },
  titles: { alignItems: 'flex-start', flex: 1, gap: 4 },
  brand: {
    backgroundColor: COLORS.MIDNIGHT,
    borderRadius: 4,
    paddingHorizontal: 6,
    paddingVertical: 4,
  },
  title: { ...LETTERING.title, color: COLORS.MINE_SHAFT, textTransform: 'uppercase' },
})
