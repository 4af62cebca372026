import { Component } from 'react'
import { RefreshControl, ScrollView, StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getState } from '@/api/vuzazad/actions/game'
import { getUserLeaguesAndSettings } from '@/api/vuzazad/actions/league'
import { COLORS } from '@/components/theme/colors'
import { Error as ErrorView } from '@/errors/ErrorView'
import { failureView } from '@/errors/failureView'
import { ScreenLoading } from '@/navigation/ScreenLoading'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { resetLastError } from '@/store/errorSlice'
import { getHome } from './homeCards'
import { LeagueCards } from './LeagueCards'
import { NextLeague } from './NextLeague'
import { startAssurance } from './startAssurance'
import { Welcome } from './Welcome'

const connector = connect(getHome, { getState, getUserLeaguesAndSettings, resetLastError })

interface LinkProps {
  /** Of the link by which a developer watches this device's analytics. */
  readonly griffonSessionId?: string
}

type Props = ConnectedProps<typeof connector> & FocusProps & LinkProps

interface State {
  readonly isLoading: boolean
  readonly isRefreshing: boolean
}

export class BaseHomeScreen extends Component<Props, State> {
  override state: State = { isLoading: true, isRefreshing: false }

  private latestLoad = 0

  override componentDidMount() {
    this.reload()
  }

  override shouldComponentUpdate(next: Props) {
    return next.isFocused || next.userLeaguesCacheBuster !== this.props.userLeaguesCacheBuster
  }

  override componentDidUpdate(before: Props) {
    const { griffonSessionId, isFocused, isSignedIn } = this.props
    if (griffonSessionId && griffonSessionId !== before.griffonSessionId) {
      startAssurance(griffonSessionId)
    }
    if (isSignedIn !== before.isSignedIn) this.reload()
    else if (isFocused && !before.isFocused) this.refresh()
  }

  load = async () => {
    const { isSignedIn, userLeaguesCacheBuster } = this.props
    const load = ++this.latestLoad
    await Promise.all([
      this.props.getState(),
      isSignedIn ? this.props.getUserLeaguesAndSettings({ userLeaguesCacheBuster }) : null,
    ])
    // An older load may have been for whoever was signed in before.
    if (load === this.latestLoad) this.setState({ isLoading: false, isRefreshing: false })
  }

  reload() {
    this.setState({ isRefreshing: true })
    this.load()
  }

  refresh = () => {
    const { isLoading, isRefreshing } = this.state
    if (!isLoading && !isRefreshing) this.reload()
  }

  private readonly tryAgain = () => {
    this.props.resetLastError()
    this.reload()
  }

  override render() {
    const { cards, isSignedIn, newsOfLeagues, registration } = this.props
    const { isLoading, isRefreshing } = this.state
    const hasCards = cards.leagues.length + cards.autopicks.length > 0
    const isAwaited = isRefreshing || newsOfLeagues === 'awaited'
    if (isLoading || (isAwaited && isSignedIn && !hasCards)) return <ScreenLoading />
    // A reply that can't be read tells nothing about the user's leagues.
    if (isSignedIn && newsOfLeagues === 'missing') {
      return <ErrorView {...failureView(false)} onPress={this.tryAgain} />
    }
    return (
      <ScrollView
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl onRefresh={this.refresh} refreshing={isRefreshing} />}
        style={styles.container}
        testID="home"
      >
        {hasCards ? <LeagueCards {...cards} /> : <Welcome isSignedIn={isSignedIn} />}
        <NextLeague hasLeagues={hasCards} registration={registration} />
      </ScrollView>
    )
  }
}

export const HomeScreen = connector(withNavigationFocus(BaseHomeScreen))

const styles = StyleSheet.create({
  container: { backgroundColor: COLORS.WESTAR, flex: 1 },
  content: { paddingBottom: 32 },
})
