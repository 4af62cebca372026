import { useCallback, useRef, useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { TabView } from '@/components/tabs/TabView'
import { TopTabBar } from '@/components/tabs/TopTabBar'
import { showDialog } from '@/platform/views/dialog'
import type { RootState } from '@/store/types'
import { Section } from '../fields/Section'
import { SwitchField } from '../fields/SwitchField'
import { type EditorProps, ofLeague } from '../frame/ofLeague'
import { trackField } from '../frame/saveSettings'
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
  const [invalid, setInvalid] = useState<ReadonlySet<string>>(new Set())
  const nameOf = (statId: string) => stats?.[statId]?.name ?? ''
  const isYardPerPoint = (statId: string) => stats?.[statId]?.scoringType === 'yards_per_point'

  const initial = scoringValues(settings)
  const save = async (edits: Changes<ScoringValues>) => {
    const shown = withEdits(initial, edits)
    for (const [name, value] of trackedValues(shown)) trackField(name, value)
    const refused = unreadableStats(shown.modifiers)
    setInvalid(new Set(refused))
    if (refused.length === 0) return saveScoring(leagueId, edits)
    const message = refused.map((statId) => `${nameOf(statId)} is not a number.`).join('\n')
    showDialog({ title: 'Error', message })
    return false
  }
  const { changes, field } = useForm({ initial, save })
  const { modifiers } = withEdits(initial, changes)

  const type = (statId: string, text: string) => {
    field('modifiers').onValueChange({ ...changes.modifiers, [statId]: text })
    setInvalid((held) => validateStatValue(held, statId, text))
  }
  const latest = useRef(type)
  latest.current = type
  // The function stays the same, so that typing only draws one row again.
  const changeStat = useCallback((statId: string, text: string) => latest.current(statId, text), [])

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
  return (
    <TabView
      lazy
      navigationState={{ index, routes: [...COMMISSIONER_SCORING_TABS] }}
      onIndexChange={setIndex}
      renderScene={({ route: { key, sections } }) => (
        <ScreenContainer avoidKeyboard scroll>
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
