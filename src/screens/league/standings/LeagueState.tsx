/*
 * Turns the flags of the season into one large centred text. A special state such as the playoffs
 * takes precedence; otherwise the week's number is shown. The same choice also sets the size of
 * the letters.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { rgba } from '@/components/theme/rgba'
import { i18nService } from '@/i18n/i18nService'

interface Props {
  /** Whether this is the week of the championship game. */
  readonly championship: boolean
  readonly offseason: boolean
  readonly playoffs: boolean
  readonly preseason: boolean
  readonly week: number | null | undefined
}

/**
 * The order settles overlaps: the preseason beats everything, and `championship` counts just while
 * `playoffs` is true. With no flag set the result is undefined, which means an ordinary week.
 */
const stateOf = ({ championship, offseason, playoffs, preseason }: Props) => {
  if (preseason) return 'leagueState.preSeason'
  if (playoffs) return championship ? 'leagueState.solstar' : 'leagueState.playoffs'
  return offseason ? 'leagueState.offSeason' : undefined
}

/** The state of the season in large letters: "Week 5", "Playoffs". */
export const LeagueState = (props: Props) => {
  const state = stateOf(props)
  // A missing week, or week 0, leaves the number blank instead of printing "null" or "0".
  return (
    <Text style={[styles.text, state ? styles.state : styles.week]}>
      {state
        ? i18nService.t(state)
        : i18nService.t('global.weekNumber', { week: String(props.week || '') })}
    </Text>
  )
}

/**
 * Names of states are longer than "Week 5", hence 40 for them against 64 for a week.
 */
const styles = StyleSheet.create({
  text: {
    color: COLORS.WHITE,
    fontFamily: FONTS.BUNGEE_REGULAR,
    textAlign: 'center',
    textShadowColor: rgba(COLORS.BLACK, 0.16),
    textShadowOffset: { height: 2, width: 0 },
    textShadowRadius: 2,
  },
  week: { fontSize: 64, lineHeight: 64 },
  state: { fontSize: 40, lineHeight: 40 },
})
