import { useState } from 'react'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { TabTracker } from '@/components/tabs/TabTracker'
import { TabView } from '@/components/tabs/TabView'
import { renderTabBar } from '@/components/tabs/TopTabBar'
import type { PlainRoute } from '@/navigation/jumps'
import { debouncedPush } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { trackingValues } from '@/tracking/trackingValues'
import { LinkRow } from '../fields/LinkRow'
import { Section } from '../fields/Section'

const TABS = [
  { key: 'league', title: 'League' },
  { key: 'draft', title: 'Draft' },
  { key: 'rosters', title: 'Rosters' },
]

/** Tab → titles and routes of its editors. */
const EDITORS: Readonly<Record<string, readonly (readonly [title: string, route: PlainRoute])[]>> =
  {
    league: [
      ['League Info', SCREENS.COMMISSIONER_TOOLS_LEAGUE_INFO.KEY],
      ['Scoring', SCREENS.COMMISSIONER_TOOLS_SCORING.KEY],
      ['Waivers, Adds, Trades', SCREENS.COMMISSIONER_TOOLS_WAIVERS_ADDS_TRADES.KEY],
      ['Playoffs & Ties', SCREENS.COMMISSIONER_TOOLS_PLAYOFFS_AND_TIES.KEY],
      ['Divisions', SCREENS.COMMISSIONER_TOOLS_DIVISIONS.KEY],
      ['Teams', SCREENS.COMMISSIONER_TOOLS_TEAMS.KEY],
      ['Managers & Co-Managers', SCREENS.COMMISSIONER_TOOLS_MANAGERS_COMANAGERS.KEY],
    ],
    draft: [['Draft Settings', SCREENS.COMMISSIONER_TOOLS_DRAFT_SETTINGS.KEY]],
    rosters: [['Keeper Settings', SCREENS.COMMISSIONER_TOOLS_KEEPER_SETTINGS.KEY]],
  }

/** Links to the editors of the league's settings. */
export const BaseCommissionerToolsScreen = ({ isFocused }: FocusProps) => {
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
