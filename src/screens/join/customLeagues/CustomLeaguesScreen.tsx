/*
 * Gathers the leagues of successive searches in one list and shows those that fit the chosen day
 * and format, grouped by draft. Once a search has succeeded, its filter is noted as answered, and
 * choosing it again needs no request. A failed search notes nothing, so it can be repeated with
 * `reload`. Pulling down empties the list and the notes, which makes the current filter unanswered
 * and starts a new search.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Card } from '@/components/card/Card'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderTitle } from '@/components/card/SectionHeaderTitle'
import { Dropdown } from '@/components/dropdown/Dropdown'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { draftFormat } from '@/domain/constants'
import type { JoinableLeague } from '@/domain/league/types'
import { localDate } from '@/i18n/localDate'
import { useLoad } from '@/loading/useLoad'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { draftFormatDisplayNameEnum } from '@/screens/league/draftNames'
import type { RootState } from '@/store/types'
import { draftDayText } from '../draftDay'
import { searchDrafts } from '../joinLeague/openDrafts'
import { CustomLeagueRow } from './CustomLeagueRow'
import { addNew, type DraftFilter, groupByDraft } from './customDrafts'

const connector = connect(
  ({ leagueState }: RootState) => ({ days: leagueState.joinableLeagueDraftDates }),
  { searchDrafts },
)

type Props = ConnectedProps<typeof connector> & FocusProps

const FORMATS = [draftFormat.standard, draftFormat.salaryCap] as const
/**
 * Sent with each search, whatever the filter says.
 */
const OPEN_TO_ALL = { leagueType: 'private', publishType: 'open' }

/**
 * The days of the date filter come from the store and not from the leagues found here. While the
 * store has none, the dropdown offers only All.
 */
export const BaseCustomLeaguesScreen = ({ days = [], isFocused, ...props }: Props) => {
  const [filter, setFilter] = useState<DraftFilter>({ day: '', format: '' })
  const [leagues, setLeagues] = useState<readonly JoinableLeague[]>([])
  // Kept apart from `leagues`, because a search can succeed without finding a league. Such a
  // filter still counts as answered and shows the text for no drafts.
  const [answered, setAnswered] = useState<readonly string[]>([])
  // The format `auction` without a day gives `auction`. A change of either part gives another key
  // and so a search of its own.
  const key = `${filter.format}${filter.day}`
  const isAnswered = answered.includes(key)

  const search = async () => {
    const found = await props.searchDrafts(filter, OPEN_TO_ALL)
    // An empty list isn't falsy, so it goes on and is noted as an answer. Only a missing result
    // counts as a failure.
    if (!found) return false
    setLeagues((held) => addNew(held, found))
    // `key` and `filter` come from the same render, so the answer is noted under the filter that
    // was asked for. The updater function keeps keys that were added during the wait.
    setAnswered((keys) => [...keys, key])
    return true
  }
  // A success makes `isAnswered` true, which also switches the load off until the filter changes
  // or the user refreshes.
  const { reload, status } = useLoad(isFocused && !isAnswered, search, [key])
  // `status` may still tell of an earlier filter's failure when the user goes back to an answered
  // one, whose leagues can be shown.
  const hasFailed = !isAnswered && status === 'failed'
  // Defined by what is missing and not by `status`, so that the first draw, before a load has
  // begun, already counts as pending.
  const isPending = !isAnswered && !hasFailed
  const groups = groupByDraft(leagues, filter)
  // Both have to be emptied. If the keys stayed, no search would start and the screen would claim
  // that there are no drafts.
  const refresh = () => {
    setLeagues([])
    setAnswered([])
  }

  return (
    <ScreenContainer
      column
      narrow
      onRefresh={refresh}
      refreshing={isPending}
      scroll
      testID="CUSTOM_LEAGUES_SCREEN"
    >
      <Card>
        <View style={styles.filters}>
          <Dropdown
            accessibilityLabel="Draft type dropdown"
            enabled={!isPending}
            label="Draft Type"
            onValueChange={(format: DraftFilter['format']) => setFilter({ ...filter, format })}
            selectedValue={filter.format}
          >
            <Dropdown.Option label="All" value="" />
            {FORMATS.map((format) => (
              <Dropdown.Option
                key={format}
                label={draftFormatDisplayNameEnum[format] ?? ''}
                value={format}
              />
            ))}
          </Dropdown>
          <Dropdown
            accessibilityLabel="Draft date dropdown"
            enabled={!isPending}
            label="Draft Date"
            onValueChange={(day) => setFilter({ ...filter, day })}
            selectedValue={filter.day}
          >
            <Dropdown.Option label="All" value="" />
            {days.map((day) => (
              <Dropdown.Option key={day} label={draftDayText(day)} value={day} />
            ))}
          </Dropdown>
        </View>
      </Card>
      {hasFailed ? <LoadFailure onPress={reload} text="Couldn’t load leagues" /> : null}
      {isAnswered && !groups.length ? <Text style={styles.none}>No Drafts Scheduled</Text> : null}
      {groups.map(([time, drafted]) => (
        <View key={time}>
          <SectionHeader>
            <SectionHeaderTitle>
              {localDate(time, 'EEEE, MMMM d') || 'No Draft Date Yet'}
            </SectionHeaderTitle>
          </SectionHeader>
          <Card>
            {drafted.map((league) => (
              <CustomLeagueRow key={league.id} league={league} />
            ))}
          </Card>
        </View>
      ))}
    </ScreenContainer>
  )
}

/** Leagues that users have created and that anyone can join. */
export const CustomLeaguesScreen = withNavigationFocus(connector(BaseCustomLeaguesScreen))

const styles = StyleSheet.create({
  filters: { gap: 16, padding: 16 },
  none: { ...LETTERING.lead, color: COLORS.SCORPION, padding: 24, textAlign: 'center' },
})
