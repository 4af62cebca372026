/*
 * Shows either the standings table or one week of playoff brackets, depending on the open tab. It
 * keeps no choice of its own: tab, week and load state come from the parent, and presses go back
 * up through callbacks. The page's scroll offset is passed down in two steps, first past the top
 * of the card and then past the top of the table, while the bracket branch doesn't use it.
 */
import { StyleSheet, View } from 'react-native'
import { Dropdown } from '@/components/dropdown/Dropdown'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { columnWidth } from '@/components/screenContainer/ScreenColumn'
import { useScrollPastTop } from '@/components/scroll/useScrollOffset'
import { COLORS } from '@/components/theme/colors'
import { shadow } from '@/components/theme/shadow'
import { weekOptions } from '@/domain/league/weekOptions'
import type { AnimatedNumber } from '@/platform/views/pinnedColumn'
import type { tabsOffered } from './getOpenTab'
import { Champion } from './standings/Champion'
import { PlayoffBrackets } from './standings/PlayoffBrackets'
import { StandingsFilterButtons } from './standings/StandingsFilterButtons'
import { StandingsTable } from './standings/StandingsTable'
import { FilterButtonValues, type StandingsTab } from './standings/standingsTabs'
import type { PressedTeam } from './standings/TeamCell'
import type { StandingsView } from './standingsView'

/**
 * State of the bracket load together with the week it belongs to, passed as one object so that it
 * can be spread into `PlayoffWeek`.
 */
interface Brackets {
  readonly hasFailed: boolean
  readonly isLoading: boolean
  readonly onRetry: () => void
  readonly onWeekChange: (week: number) => void
  /**
   * Undefined when there is no week to show; the dropdown then has no selected value.
   */
  readonly week: number | undefined
}

interface Props {
  readonly brackets: Brackets
  readonly onTabPress: (tab: StandingsTab) => void
  readonly onTeamRowPress: (team: PressedTeam) => void
  /** Scroll position of the page. */
  readonly scrollOffset: AnimatedNumber
  readonly tab: StandingsTab
  /**
   * Undefined means that there are fewer than two tabs to choose from, and the row of buttons is
   * left out.
   */
  readonly tabs: ReturnType<typeof tabsOffered>
  readonly view: StandingsView
}

/** The standings or the playoff brackets, with tabs to choose between them. */
export const StandingsCard = (props: Props) => {
  const { brackets, onTabPress, tab, tabs, view } = props
  // This `onLayout` belongs to the outer view of the card, and the returned offset goes with it.
  // Moving the handler to another view would measure from the wrong top.
  const { onLayout, scrollOffset } = useScrollPastTop(props.scrollOffset)
  return (
    <View onLayout={onLayout} style={styles.card}>
      {tabs ? (
        <StandingsFilterButtons
          {...tabs}
          onPress={(pressed) => () => onTabPress(pressed)}
          selectedTab={tab}
        />
      ) : null}
      {tab === FilterButtonValues.playoffs ? (
        <PlayoffWeek {...brackets} view={view} />
      ) : (
        <Standings
          onTeamRowPress={props.onTeamRowPress}
          scrollOffset={scrollOffset}
          tab={tab}
          view={view}
        />
      )}
    </View>
  )
}

type StandingsProps = Pick<Props, 'onTeamRowPress' | 'scrollOffset' | 'tab' | 'view'>

const Standings = ({ onTeamRowPress, tab, view, ...props }: StandingsProps) => {
  const { champion, phase, table } = view
  // The table counts as final only in the offseason, and then on the "Final" tab or, in a league
  // without playoffs, on whichever tab is open. With playoffs, "Divisions" in the offseason gives
  // false; without playoffs, "Overall" gives true.
  const { hasPlayoffs, isOffseason, isPlayoffs } = phase
  // The offset received here is already relative to the card. It is adjusted a second time because
  // the champion, if there is one, pushes the table further down within the card.
  const { onLayout, scrollOffset } = useScrollPastTop(props.scrollOffset)
  return (
    <>
      {champion ? <Champion {...champion} /> : null}
      <View onLayout={onLayout}>
        <StandingsTable
          {...table}
          final={isOffseason && (tab === FilterButtonValues.final || !hasPlayoffs)}
          hasPlayoffs={hasPlayoffs}
          isOffseason={isOffseason}
          isPlayoffs={isPlayoffs}
          onTeamRowPress={onTeamRowPress}
          scrollOffset={scrollOffset}
          showDivisions={tab === FilterButtonValues.divisions}
        />
      </View>
    </>
  )
}

/**
 * The dropdown stays in place after a failed load, so the user can retry or pick another week.
 * `PlayoffBrackets` is rendered below the failure message as well, not instead of it.
 */
const PlayoffWeek = ({ view, week, ...brackets }: Brackets & Pick<Props, 'view'>) => (
  <>
    <View style={styles.week}>
      <Dropdown
        accessibilityLabel="Select playoff week dropdown"
        onValueChange={brackets.onWeekChange}
        selectedValue={week}
      >
        {weekOptions(view.playoffWeeks, view.currentWeek).map((option) => (
          <Dropdown.Option {...option} key={option.key} />
        ))}
      </Dropdown>
    </View>
    {brackets.hasFailed ? (
      <LoadFailure onPress={brackets.onRetry} text="Couldn’t load playoffs" />
    ) : null}
    <PlayoffBrackets isLoading={brackets.isLoading} leagueId={view.leagueId} playoffWeek={week} />
  </>
)

/**
 * The week dropdown is 344 wide, but `maxWidth` shrinks it to the card on narrower screens.
 */
const styles = StyleSheet.create({
  // No `overflow: 'hidden'` here: it would keep the table's header from sticking to the top.
  card: {
    ...columnWidth,
    ...shadow({ offset: { height: 2, width: 0 }, radius: 4 }),
    alignSelf: 'center',
    backgroundColor: COLORS.WHITE,
  },
  week: { alignSelf: 'center', maxWidth: '100%', padding: 8, width: 344 },
})
