import { useIsFocused } from '@react-navigation/native'
import type { ComponentType } from 'react'
import { type ConnectedProps, connect, useSelector } from 'react-redux'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { ScreenLoading } from '@/components/screenLoading/ScreenLoading'
import { useLoad } from '@/loading/useLoad'
import type { RootState } from '@/store/types'
import { areLeaguesKnown } from './getHome'

const connector = connect(
  ({ leagueState }: RootState) => ({
    userLeaguesCacheBuster: leagueState.userLeaguesCacheBuster,
  }),
  { getUserLeaguesAndSettings },
)

type Props = ConnectedProps<typeof connector>

/**
 * Screens for signed-in users show this until the user's leagues are known. The leagues load here, since
 * the start or the sign-in may have failed to load them.
 */
export const LeaguesLoading = connector(({ userLeaguesCacheBuster, ...actions }: Props) => {
  useLoad(useIsFocused(), (manner) =>
    actions.getUserLeaguesAndSettings({ userLeaguesCacheBuster }, manner),
  )
  return <ScreenLoading />
})

/** A screen that shows the user's teams, in a flow that guests can open, too. */
export const withLeagues = <Props extends object>(Screen: ComponentType<Props>) =>
  function WithLeagues(props: Props) {
    return useSelector(areLeaguesKnown) ? <Screen {...props} /> : <LeaguesLoading />
  }
