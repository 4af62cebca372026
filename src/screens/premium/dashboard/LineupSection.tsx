/*
 * Shows which method sets the lineup and explains it. The mode's position in MODES picks the entry
 * of the help texts, whose header serves as both the method's name and the heading, so the two
 * lists must keep the same order. With the feature on, a row leads to the lineup method, and one
 * mode adds a button for the backups.
 */
import { StyleSheet, View, type ViewProps } from 'react-native'
import { Button } from '@/components/button/Button'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_LYNRIX } from '@/config/features/features'
import { LYNRIX } from '@/domain/team/selectors'
import { i18nService } from '@/i18n/i18nService'
import { onLineupMethodPress } from './dashboardPresses'
import { FeatureSection } from './FeatureSection'
import { getHelp } from './learnMore'
import { panel } from './panel'

interface Props extends Pick<ViewProps, 'onLayout'> {
  /** The assistant's mode; empty if the user sets the lineup. */
  readonly lynrix: string
}

/** The assistant's modes, in the order of their help texts. */
const MODES = ['', LYNRIX.AUTO_SWAP_INACTIVES, LYNRIX.AUTO_OPTIMIZE_LINEUP]

/** Shows how the lineup is set, with a link to change it. */
export const LineupSection = ({ lynrix, onLayout }: Props) => {
  const help = getHelp('LINEUP_ASSISTANT')
  // The second mode has index 1 and takes help[1]. An unknown mode gives -1, which is raised to 0,
  // the entry for a lineup set by the user. If the help has no such entry, heading and text stay
  // empty.
  const { BODY = [], HEADER = '' } = help[Math.max(0, MODES.indexOf(lynrix))] ?? {}
  // Used twice: as the visible text of the row and as the start of its accessibility label.
  const label = i18nService.t('velora.lineupAssistantSection.setLineupMethod')
  // When off, the row and the backups button disappear, but the heading and the explanation stay.
  const isOn = FeatureService.shared.isKeyEnabled(FEATURE_LYNRIX)
  // The row and the backups button call the same handler, so a change to onLineupMethodPress
  // affects both.
  return (
    <FeatureSection
      learnMoreKey="LINEUP_ASSISTANT"
      onLayout={onLayout}
      title={i18nService.t('velora.lineupAssistant')}
    >
      <View style={panel}>
        {isOn ? (
          <TouchableDebounce
            accessibilityLabel={`${label} ${HEADER}, Manage your lineup method`}
            onPress={onLineupMethodPress}
            style={styles.method}
          >
            <Text style={styles.label}>{label}</Text>
            <Text numberOfLines={1} style={styles.value}>
              {HEADER}
            </Text>
            <Icon
              accessibilityLabel="Chevron right"
              color={COLORS.MINE_SHAFT}
              name={ICON_TYPES.CHEVRON_RIGHT}
              size={24}
            />
          </TouchableDebounce>
        ) : null}
        <View>
          <Text accessibilityRole="header" h3>
            {HEADER}
          </Text>
          <Text body>{BODY.join(' ')}</Text>
        </View>
        {isOn && lynrix === LYNRIX.AUTO_SWAP_INACTIVES ? (
          <View style={styles.backups}>
            <Button accessibilityLabel="Set Backups Button" onPress={onLineupMethodPress} semigray>
              {i18nService.t('velora.lineupAssistantSection.reorderMyBackups')}
            </Button>
          </View>
        ) : null}
      </View>
    </FeatureSection>
  )
}

/**
 * The label takes the free width of the row. The value may shrink and is limited to one line, so a
 * long method name is cut instead of breaking the fixed height of 40.
 */
const styles = StyleSheet.create({
  method: {
    alignItems: 'center',
    backgroundColor: COLORS.WHITE,
    borderRadius: 8,
    flexDirection: 'row',
    height: 40,
    paddingLeft: 16,
    paddingRight: 8,
  },
  label: { ...LETTERING.label, flex: 1 },
  value: { ...LETTERING.text, color: COLORS.SCORPION, flexShrink: 1 },
  backups: { alignSelf: 'flex-start' },
})
