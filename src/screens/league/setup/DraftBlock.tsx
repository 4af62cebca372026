/*
 * Shows the type of a league's draft and, below it, the time or a hint in its place. The type
 * decides nearly everything: the pattern of the date, the pair of hints and whether there can be a
 * calendar button. A press on that button is only passed on through `onAddToCalendar`.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { draft } from '@/domain/constants'
import { i18nService } from '@/i18n/i18nService'
import { localDate } from '@/i18n/localDate'
import { draftTypeDisplayNameEnum } from '../draftNames'
import type { LeagueSetup } from './setupView'

interface Props extends NonNullable<LeagueSetup['draft']> {
  readonly isManager: boolean
  readonly onAddToCalendar: () => void
}

/**
 * An automatic draft shows just the day, a live one also the hour and time zone. The quotes keep
 * "at" from being read as part of the pattern. A type that isn't listed never shows a time.
 */
const TIME_PATTERNS: Readonly<Record<string, string>> = {
  [draft.auto]: 'EEEE, MMM d',
  [draft.live]: "EEEE, MMM d 'at' h:mm a z",
}

/** Shown in place of the time: to the commissioner, and to the other members. */
const hintsFor = (type: string) => {
  // Offline drafts have no pattern, so one of these two is always shown for them.
  if (type === draft.offline) return ['enterTeams', 'offlineDraft'] as const
  return type === draft.auto
    ? (['setDraftDate', 'draftDateNotSet'] as const)
    : (['setDraftTime', 'draftTimeNotSet'] as const)
}

/** The type and time of the league's draft. */
export const DraftBlock = ({ draftTime, isManager, onAddToCalendar, type }: Props) => {
  const pattern = TIME_PATTERNS[type]
  // An empty text stands for no time: it brings up the hint and hides the calendar button.
  const time = pattern ? localDate(draftTime, pattern) : ''
  // For a type without a name, the title ends after the colon.
  const typeName = draftTypeDisplayNameEnum[type]
  // The order has to match `hintsFor`: the commissioner's hint first, then the one for other
  // members.
  const [task, news] = hintsFor(type)
  const hint = isManager ? task : news
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={styles.title}>
        {i18nService.t('leagueStandingsScreen.vuzazadDraft')}:{' '}
        {typeName ? i18nService.t(typeName) : ''}
      </Text>
      <Text style={styles.time}>{time || i18nService.t(`leagueStandingsScreen.${hint}`)}</Text>
      {time && type === draft.live ? (
        <View style={styles.button}>
          <Button accessibilityLabel="Add to calendar" onPress={onAddToCalendar} tertiary>
            {i18nService.t('leagueStandingsScreen.addToCalendar').toUpperCase()}
          </Button>
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', padding: 16 },
  title: { ...LETTERING.subheading, color: COLORS.MINE_SHAFT, textAlign: 'center' },
  time: { ...LETTERING.text, color: COLORS.SCORPION, textAlign: 'center' },
  button: { marginTop: 16 },
})
