/*
 * Shows the tabs of `TABS`, and in a tab's scene the links that `EDITORS` holds under that tab's
 * key. The one state is `index`: a swipe or a press on the tab bar changes it through `setIndex`,
 * and it decides which scene counts as focused for `TabTracker`. A press on a link pushes the
 * editor's route.
 */
import { useState } from 'react'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { TabTracker } from '@/components/tabs/TabTracker'
import { TabView } from '@/components/tabs/TabView'
import { renderTabBar } from '@/components/tabs/TopTabBar'
import { debouncedPush } from '@/navigation/navigationFunctions'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { trackingValues } from '@/tracking/trackingValues'
import { LinkRow } from '../fields/LinkRow'
import { Section } from '../fields/Section'
import { EDITORS } from './editors'

/**
 * The keys must match those of `EDITORS`. A key that is missing there gives a tab with an empty
 * section, not an error.
 */
const TABS = [
  { key: 'league', title: 'League' },
  { key: 'draft', title: 'Draft' },
  { key: 'rosters', title: 'Rosters' },
]

/** Links to the editors of the league's settings. */
export const BaseCommissionerToolsScreen = ({ isFocused }: FocusProps) => {
  // Several scenes can be mounted at once, so a scene compares its key with the tab at `index`
  // before it reports itself as focused.
  const [index, setIndex] = useState(0)
  return (
    <TabView
      lazy
      navigationState={{ index, routes: TABS }}
      onIndexChange={setIndex}
      renderScene={({ route: { key } }) => (
        <ScreenContainer scroll>
          <TabTracker
            isFocused={isFocused && key === TABS[index]?.key}
            pageAnalytics={{ ...trackingValues.view.leagueRules, pageDetail: key }}
          />
          <Section>
            {EDITORS[key]?.map(([title, route]) => (
              <LinkRow key={route} onPress={() => debouncedPush(route)} title={title} />
            ))}
          </Section>
        </ScreenContainer>
      )}
      renderTabBar={renderTabBar}
    />
  )
}

export const CommissionerToolsScreen = withNavigationFocus(BaseCommissionerToolsScreen)
