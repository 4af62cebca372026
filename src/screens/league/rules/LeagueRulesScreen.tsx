import { useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { TabTracker } from '@/components/tabs/TabTracker'
import { TabView } from '@/components/tabs/TabView'
import { renderTabBar } from '@/components/tabs/TopTabBar'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { Scoring } from '../scoring/Scoring'
import { League } from './League'

const connector = connect(({ selectedState }: RootState) => ({
  leagueId: getSelectedLeagueId(selectedState),
}))

type Props = ConnectedProps<typeof connector> & FocusProps

const routes = [
  { key: 'league', title: 'League' },
  { key: 'scoring', title: 'Scoring' },
]

const EDITORS = { league: League, scoring: Scoring }

/** How a league is played, and what counts in it. */
export const BaseLeagueRulesScreen = ({ isFocused, leagueId }: Props) => {
  const [index, setIndex] = useState(0)
  return (
    <TabView
      lazy
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderScene={({ route: { key } }) => {
        const Editor = EDITORS[key === 'scoring' ? 'scoring' : 'league']
        const isShown = isFocused && key === routes[index]?.key
        return (
          <>
            <TabTracker
              isFocused={isShown}
              pageAnalytics={{ ...trackingValues.view.leagueRules, pageDetail: key }}
            />
            {/* Whatever is typed belongs to one league. */}
            <Editor isFocused={isShown} key={leagueId} />
          </>
        )
      }}
      renderTabBar={renderTabBar}
    />
  )
}

export const LeagueRulesScreen = connector(withNavigationFocus(BaseLeagueRulesScreen))
