/*
 * Puts two tabs under one screen and keeps the index of the open one. withNavigationFocus supplies
 * isFocused, which is narrowed for each tab and passed to its tracker and its content.
 */
import { useState } from 'react'
import { TabTracker } from '@/components/tabs/TabTracker'
import { TabView } from '@/components/tabs/TabView'
import { renderTabBar } from '@/components/tabs/TopTabBar'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { trackingValues } from '@/tracking/trackingValues'
import { Scoring } from '../scoring/Scoring'
import { League } from './League'

/**
 * The keys select the content in renderScene and are also sent as pageDetail for tracking.
 */
const routes = [
  { key: 'league', title: 'League' },
  { key: 'scoring', title: 'Scoring' },
]

/** The league's rules and its scoring, in two tabs. */
export const BaseLeagueRulesScreen = ({ isFocused }: FocusProps) => {
  const [index, setIndex] = useState(0)
  return (
    <TabView
      lazy
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderScene={({ route: { key } }) => {
        // With index 0 and the screen focused, this is true for 'league' and false for 'scoring'.
        // A tab that is mounted but hidden thus isn't treated as focused.
        const isShown = isFocused && key === routes[index]?.key
        return (
          <>
            <TabTracker
              isFocused={isShown}
              pageAnalytics={{ ...trackingValues.view.leagueRules, pageDetail: key }}
            />
            {key === 'league' ? <League isFocused={isShown} /> : <Scoring isFocused={isShown} />}
          </>
        )
      }}
      renderTabBar={renderTabBar}
    />
  )
}

export const LeagueRulesScreen = withNavigationFocus(BaseLeagueRulesScreen)
