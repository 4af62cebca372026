/*
 * Draws an info icon that leads to the help on a topic. With a mouse, the sections from getHelp
 * are drawn by Explanation inside a Tooltip; without one, a press hands the topic to
 * navigateToLearnMore. Both forms share the same icon.
 */
import { StyleSheet, View } from 'react-native'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { hasMouse } from '@/platform/system/mouse'
import { fingertip } from '@/platform/views/fingertip'
import type { HelpSection } from '@/screens/league/help/learnMore'
import { getHelp, type HelpTopic, navigateToLearnMore } from './learnMore'
import { Tooltip } from './Tooltip'

interface Props {
  readonly color: string
  readonly topic: HelpTopic
}

/**
 * A section without a body shows just its header, and body lines that aren't strings are skipped.
 * The line itself is the key, so lines within a section must differ.
 */
const Explanation = ({ BODY = [], HEADER }: HelpSection) => (
  <View>
    <Text style={styles.header}>{HEADER}</Text>
    {BODY.map((line) =>
      typeof line === 'string' ? (
        <Text key={line} style={styles.text}>
          {line}
        </Text>
      ) : null,
    )}
  </View>
)

/** Explains a tool: in a bubble if the user has a mouse, otherwise on a separate screen. */
export const HelpButton = ({ color, topic }: Props) => {
  const icon = <Icon accessibilityLabel="Info" color={color} name={ICON_TYPES.INFO} size={24} />
  if (hasMouse()) {
    return (
      <Tooltip
        accessibilityLabel="Learn More"
        content={getHelp(topic).map((section) => <Explanation key={section.HEADER} {...section} />)}
      >
        {icon}
      </Tooltip>
    )
  }
  // The size given to fingertip is that of the icon, so change the two together.
  return (
    <TouchableDebounce
      accessibilityLabel="Learn More"
      {...fingertip({ height: 24, width: 24 })}
      onPress={() => navigateToLearnMore(topic)}
    >
      {icon}
    </TouchableDebounce>
  )
}

/**
 * These styles serve the bubble alone; the color prop affects the icon and not this text.
 */
const styles = StyleSheet.create({
  header: { ...LETTERING.strongText, color: COLORS.WHITE },
  text: { ...LETTERING.text, color: COLORS.WHITE },
})
