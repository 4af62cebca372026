/*
 * Lets a commissioner set how many points each statistic gives, on tabs of statistics and with two
 * switches for fractional and negative points. The loaded settings give the initial values, while
 * `useForm` holds only the edits; `withEdits` lays one over the other for display and for the
 * check before a save. Numbers stay text while they are typed, and the statistics with unreadable
 * text are kept in a separate set. A save stops if the season is over or a number can't be read,
 * and otherwise passes on the edits alone.
 */
import { useCallback, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { columnWidth } from '@/components/screenContainer/ScreenColumn'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { TabView } from '@/components/tabs/TabView'
import { TopTabBar } from '@/components/tabs/TopTabBar'
import { showDialog } from '@/platform/views/dialog'
import { ScoringWarning } from '@/screens/league/scoring/ScoringWarning'
import type { RootState } from '@/store/types'
import { Lock } from '../fields/Lock'
import { Section } from '../fields/Section'
import { SwitchField } from '../fields/SwitchField'
import { type EditorProps, ofLeague } from '../frame/ofLeague'
import { trackField } from '../frame/saveSettings'
import { untilEnd } from '../frame/untilEnd'
import { type Changes, useForm } from '../frame/useEditor'
import { StatField } from './StatField'
import { loadScoring, saveScoring } from './scoringActions'
import {
  type ScoringValues,
  scoringValues,
  trackedValues,
  unreadableStats,
  validateStatValue,
  withEdits,
} from './scoringForm'
import { COMMISSIONER_SCORING_TABS } from './scoringTabs'

/**
 * The game's configuration may not be there yet, so `stats` can be undefined. `saveScoring`
 * arrives as a prop bound to the store, and inside the editor that prop hides the import of the
 * same name.
 */
const connector = connect(
  ({ gameState }: RootState) => ({ stats: gameState.vuzazadConfig?.stats }),
  { saveScoring },
)

type Props = ConnectedProps<typeof connector> & EditorProps

/** The width of a tab that still fits the longest title. */
const NARROWEST_TAB = 110

/** Cuts the last visible tab in half, so that users see that more follow. */
const tabWidth = (barWidth: number) => barWidth / (Math.floor(barWidth / NARROWEST_TAB - 0.5) + 0.5)

const BaseScoringEditor = ({ leagueId, saveScoring, settings, stats }: Props) => {
  const [index, setIndex] = useState(0)
  // IDs of the statistics marked as invalid. Typing updates a single one, while a save replaces
  // the whole set.
  const [invalid, setInvalid] = useState<ReadonlySet<string>>(new Set())
  // A statistic that the configuration doesn't know gets an empty name instead of failing.
  const nameOf = (statId: string) => stats?.[statId]?.name ?? ''
  const isYardPerPoint = (statId: string) => stats?.[statId]?.scoringType === 'yards_per_point'

  const lock = untilEnd(settings)
  const initial = scoringValues(settings)
  // Gives false if the save is refused here, after telling the user why; otherwise the result is
  // that of `saveScoring`.
  const save = async (edits: Changes<ScoringValues>) => {
    if (lock) {
      showDialog({ title: 'Error', message: lock })
      return false
    }
    // The check covers the initial values as well as the edits, because the whole scoring is sent
    // in the end.
    const shown = withEdits(initial, edits)
    // Runs before the check, so the values are also tracked for a save that is then refused.
    for (const [name, value] of trackedValues(shown)) trackField(name, value)
    const refused = unreadableStats(shown.modifiers)
    setInvalid(new Set(refused))
    // Only the edits are handed on, not `shown`. This way they can be laid over newly loaded
    // settings, and values changed by another commissioner meanwhile are kept.
    if (refused.length === 0) return saveScoring(leagueId, edits)
    const message = refused.map((statId) => `${nameOf(statId)} is not a number.`).join('\n')
    showDialog({ title: 'Error', message })
    return false
  }
  const { changes, field } = useForm({ initial, save })
  // The texts to draw: an edit where there is one, otherwise the league's value.
  const { modifiers } = withEdits(initial, changes)

  const type = (statId: string, text: string) => {
    // The form treats the texts as one field, so a new text is added to the earlier edits. If 6
    // was set to `6` and 5 is now set to `20`, both must be in the new value; passing only the
    // last one would lose the first.
    field('modifiers').onValueChange({ ...changes.modifiers, [statId]: text })
    // Starts from the set as it is at the time of the update, so the marks on other statistics are
    // not lost.
    setInvalid((held) => validateStatValue(held, statId, text))
  }
  // `type` reads the edits of the render it was made in. The ref is renewed on each render, so the
  // unchanging `changeStat` below reaches the current one. Calling the first `type` instead would
  // drop the edits made since then.
  const latest = useRef(type)
  latest.current = type
  // The function stays the same, so that typing only draws one row again.
  const changeStat = useCallback((statId: string, text: string) => latest.current(statId, text), [])

  // Drawn only on the tab with the key `options`, above any sections of that tab.
  const options = (
    <Section help="SCORING" title="Scoring Options">
      <SwitchField
        {...field('useFractionalPoints')}
        accessibilityLabel="Use fractional points toggle"
        title="Use Fractional Points"
      />
      <SwitchField
        {...field('useNegativePoints')}
        accessibilityLabel="Use negative points toggle"
        title="Use Negative Points"
      />
    </Section>
  )
  // `lazy` puts off drawing a tab until it is needed, which matters with a text field for each
  // statistic. The tab bar sets its own widths: for a bar of 400, `tabWidth` rounds 3.6 tabs to
  // 3.5, which gives tabs of about 114 and shows half of the fourth.
  return (
    <TabView
      lazy
      navigationState={{ index, routes: [...COMMISSIONER_SCORING_TABS] }}
      onIndexChange={setIndex}
      renderScene={({ route: { key, sections } }) => (
        <ScreenContainer avoidKeyboard scroll>
          <Lock reason={lock}>
            {lock ? null : (
              <View style={styles.warning}>
                <ScoringWarning />
              </View>
            )}
            {key === 'options' ? options : null}
            {sections.map(({ header, stats: statIds }) => (
              <Section key={header} title={header}>
                {statIds.map(String).map((statId) => (
                  <StatField
                    isInvalid={invalid.has(statId)}
                    isYardPerPoint={isYardPerPoint(statId)}
                    key={statId}
                    name={nameOf(statId)}
                    onValueChange={changeStat}
                    statId={statId}
                    value={modifiers[statId]}
                  />
                ))}
              </Section>
            ))}
          </Lock>
        </ScreenContainer>
      )}
      renderTabBar={(props) => (
        <TopTabBar {...props} scrollEnabled tabStyle={{ width: tabWidth(props.layout.width) }} />
      )}
    />
  )
}

/** Sets how many points each statistic gives. */
export const CommissionerToolsScoringScreen = ofLeague(connector(BaseScoringEditor), loadScoring)

const styles = StyleSheet.create({
  warning: { ...columnWidth, alignSelf: 'center', padding: 8 },
})
