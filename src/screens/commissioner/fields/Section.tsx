/*
 * Draws a white block around related settings, with an optional heading and a button that opens a
 * help topic. `Lock` also uses it, without a heading, for the text that says why fields are
 * locked.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { INFO_MARGIN, InfoIcon } from '@/components/icons/InfoIcon'
import { columnWidth } from '@/components/screenContainer/ScreenColumn'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import type { COMMISSIONER_TOOLS } from '../help/commissionerTools'

interface Props {
  /** The help topic behind the section's info button. */
  readonly help?: keyof typeof COMMISSIONER_TOOLS | undefined
  /**
   * The help button is part of the heading and is named after it, so `help` has no effect without
   * a title.
   */
  readonly title?: string | undefined
}

/** A group of settings. */
export const Section = ({ children, help, title }: PropsWithChildren<Props>) => (
  <View style={styles.section}>
    {title ? (
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {help ? (
          <InfoIcon
            accessibilityLabel={`About ${title}`}
            onPress={() =>
              debouncedNavigate(SCREENS.COMMISSIONER_TOOLS_LEARN_MORE.KEY, { topic: help })
            }
          />
        ) : null}
      </View>
    ) : null}
    {children}
  </View>
)

/**
 * The heading's right padding is 16 less `INFO_MARGIN`, so that the two together equal the 16 on
 * the left. `flexShrink` lets a long title wrap instead of pushing the button out.
 */
const styles = StyleSheet.create({
  section: {
    ...columnWidth,
    alignSelf: 'center',
    backgroundColor: COLORS.WHITE,
    marginBottom: 8,
    paddingVertical: 8,
  },
  heading: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingLeft: 16,
    paddingRight: 16 - INFO_MARGIN,
  },
  title: { ...LETTERING.heading, color: COLORS.MINE_SHAFT, flexShrink: 1 },
})
