/*
 * Draws a line with the user's own waiver place, and below it the table of all teams while the
 * line is open. The open state lives here and is lost on unmounting. The teams are passed on
 * unchanged as the table's one section.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18nService } from '@/i18n/i18nService'
import { TouchableDebounce } from '../button/TouchableDebounce'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { LETTERING } from '../theme/lettering'
import { WaiverPriorityTable } from './WaiverPriorityTable'
import type { TeamWithPriority } from './waiverPriorities'

interface Props {
  /** Shows each team's remaining budget. */
  readonly budget: boolean
  /**
   * Must already be in waiver order, because nothing here or in the table sorts them.
   */
  readonly teams: readonly TeamWithPriority[]
}

/** The user's place in the waiver order. A press shows the order of all teams. */
export const WaiverPriority = ({ budget, teams }: Props) => {
  const [isOpen, setOpen] = useState(false)
  // Undefined if the user manages no team in the list. If there are several, the first in waiver
  // order is used.
  const own = teams.find(({ isManager }) => isManager)
  const title = i18nService.t('waiversScreen.waiverPriority')
  // Priority '2' among three teams gives "2 of 3" in English. Without an own team or a priority it
  // is "- of 3".
  const place = `${own?.waiverPriority ?? '-'} ${i18nService.t('global.of')} ${teams.length}`
  return (
    <View>
      <TouchableDebounce
        accessibilityState={{ expanded: isOpen }}
        activeOpacity={1}
        debounceTime={0}
        onPress={() => setOpen(!isOpen)}
        style={styles.line}
      >
        <Text style={styles.title}>{`${title}: ${place}`}</Text>
        <Icon
          color={COLORS.MINE_SHAFT}
          name={isOpen ? ICON_TYPES.CHEVRON_UP : ICON_TYPES.CHEVRON_DOWN}
          size={24}
        />
      </TouchableDebounce>
      {isOpen ? <WaiverPriorityTable budget={budget} sections={[{ data: teams }]} /> : null}
    </View>
  )
}

/**
 * The title may shrink, so a long translation wraps and doesn't push the icon off the line.
 */
const styles = StyleSheet.create({
  line: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: 16,
  },
  title: { ...LETTERING.subheading, flexShrink: 1 },
})
