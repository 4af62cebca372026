/*
 * Shows the league's name, founding year and number of seasons beside a dropdown of past seasons.
 * The chosen `gameId` lives in the parent, so a new choice goes up through `onGameIdChange` and
 * returns as a prop.
 */
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/card/Card'
import { Dropdown } from '@/components/dropdown/Dropdown'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { i18nService } from '@/i18n/i18nService'
import { localOrdinal } from '@/i18n/localOrdinal'
import { ALL_TIME } from './hallOfFameLoads'
import type { HallOfFameView } from './hallOfFameView'

interface Props {
  /**
   * Either `ALL_TIME` or the id of a past season, matching the values of the dropdown's options.
   */
  readonly gameId: string
  readonly onGameIdChange: (gameId: string) => void
  readonly view: HallOfFameView
}

/** The league's name and age, with a dropdown to choose a season. */
export const HallOfFameHeader = ({ gameId, onGameIdChange, view }: Props) => {
  // The list of past seasons is copied before `reverse()`, which works in place and would
  // otherwise reorder the array inside the view. A list of 2023 and 2024 is offered as "all time",
  // 2024, 2023. When the list is empty the dropdown is left out, and with it the only control here
  // that changes `gameId`.
  const { founded, leagueName, pastSeasons, seasonCount } = view
  return (
    <Card>
      <View style={styles.header}>
        <View style={styles.league}>
          <Text accessibilityRole="header" numberOfLines={1} style={styles.name}>
            {leagueName}
          </Text>
          <Text style={styles.age}>
            {`${i18nService.t('hallOfFameScreen.est')} ${founded}`}
            <Text style={styles.separator}>{' | '}</Text>
            {`${localOrdinal(seasonCount)} ${i18nService.t('global.season')}`}
          </Text>
        </View>
        {pastSeasons.length ? (
          <View style={styles.season}>
            <Dropdown
              accessibilityLabel="Game dropdown"
              onValueChange={onGameIdChange}
              selectedValue={gameId}
              tertiary
            >
              <Dropdown.Option label={i18nService.t('hallOfFameScreen.allTime')} value={ALL_TIME} />
              {[...pastSeasons].reverse().map((past) => (
                <Dropdown.Option key={past.gameId} label={past.season} value={past.gameId} />
              ))}
            </Dropdown>
          </View>
        ) : null}
      </View>
    </Card>
  )
}

/**
 * The dropdown has a fixed width of 128 and the league column takes what is left, so a long name
 * is cut to one line.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', flexDirection: 'row', gap: 8, padding: 16 },
  league: { flex: 1 },
  season: { width: 128 },
  name: LETTERING.subheading,
  age: { ...LETTERING.caption, color: COLORS.SCORPION },
  separator: { ...LETTERING.caption, color: COLORS.SILVER },
})
