/*
 * Draws a tab per section and marks the one in view. A press hands the section to the caller,
 * which does the scrolling. For the mark, getRange turns the measured places into a scroll range
 * and getOpacity ties the indicator's opacity to the offset within it.
 */
import { Animated, StyleSheet, View } from 'react-native'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { i18nService } from '@/i18n/i18nService'
import { getRange, type Places, SECTIONS, type Section } from './sections'

interface Props {
  readonly onPress: (section: Section) => void
  readonly places: Places
  /** Highlights the tab of the section in view without drawing the tabs again. */
  readonly scrollOffset: Animated.Value
}

/**
 * For a range of 200 to 600 the opacity is 0 up to 199, 1 from 200 to 599 and 0 again from 600.
 * The input values may not decrease, so a range must be at least 1 long.
 */
const getOpacity = (scrollOffset: Animated.Value, range: ReturnType<typeof getRange>) => {
  // Without a range the indicator stays hidden.
  if (!range) return 0
  const [begin, end] = range
  // Without the clamp, the slopes at both ends would run on below 0.
  return scrollOffset.interpolate({
    extrapolate: 'clamp',
    inputRange: [begin - 1, begin, end - 1, end],
    outputRange: [0, 1, 1, 0],
  })
}

/** Tabs that scroll to the sections of the page, and show which one is in view. */
export const SectionTabs = ({ onPress, places, scrollOffset }: Props) => (
  <View style={styles.bar}>
    {SECTIONS.map((section) => (
      <TouchableDebounce key={section} onPress={() => onPress(section)} style={styles.tab}>
        <Text style={styles.label}>{i18nService.t(`velora.tabs.${section}`)}</Text>
        <Animated.View
          style={[
            styles.indicator,
            { opacity: getOpacity(scrollOffset, getRange(places, section)) },
          ]}
        />
      </TouchableDebounce>
    ))}
  </View>
)

/**
 * The indicator is positioned absolutely, so it takes no room and the label stays centred.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: COLORS.MIDNIGHT, flexDirection: 'row' },
  tab: { alignItems: 'center', flex: 1, height: 48, justifyContent: 'center' },
  label: { ...LETTERING.label, color: COLORS.WHITE, letterSpacing: 1 },
  indicator: {
    backgroundColor: COLORS.SPRING_GREEN,
    bottom: 0,
    height: 4,
    left: 0,
    position: 'absolute',
    right: 0,
  },
})
