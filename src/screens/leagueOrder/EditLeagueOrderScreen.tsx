import { createRef } from 'react'
import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getUserLeagues } from '@/api/vuzazad/actions/league'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import type { VirtualizedScrollViewHandle } from '@/components/scroll/VirtualizedScrollView'
import { SortableList, type SortableRowProps } from '@/components/sortableList/SortableList'
import type { LeagueTeam } from '@/domain/league/selectors'
import { FocusedScreen } from '@/navigation/FocusedScreen'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { LeagueRow } from './LeagueRow'
import { getLeagueRows } from './leagueRows'
import { saveLeaguesOrder } from './saveLeaguesOrder'

const connector = connect(
  ({ leagueState, userState }: RootState) => ({
    ...getLeagueRows(leagueState, userState),
    userLeaguesCacheBuster: leagueState.userLeaguesCacheBuster,
  }),
  { getUserLeagues, saveLeaguesOrder },
)

type Props = ConnectedProps<typeof connector> & FocusProps

interface State {
  readonly isLoading: boolean
  /** What the user has just arranged, until the last save has ended. */
  readonly newOrder: readonly string[] | null
}

/** Puts the user's leagues in the order in which home shows them. */
export class BaseEditLeagueOrderScreen extends FocusedScreen<Props, State> {
  override state: State = { isLoading: true, newOrder: null }

  private readonly page = createRef<VirtualizedScrollViewHandle>()
  private isRefreshing = false
  private lastRequest: Promise<unknown> = Promise.resolve()

  override componentDidMount() {
    this.loadLeagues()
  }

  override componentDidUpdate(before: Props) {
    if (this.hasComeBack(before)) this.loadLeagues()
  }

  /** One request after the other, or an older order could arrive last, here or at the backend. */
  private inTurn(request: () => Promise<unknown>) {
    this.lastRequest = this.lastRequest.then(request)
    return this.lastRequest
  }

  private readonly loadLeagues = async () => {
    if (this.isRefreshing) return
    this.isRefreshing = true
    await this.inTurn(() => {
      const { userLeaguesCacheBuster } = this.props
      return this.props.getUserLeagues({ userLeaguesCacheBuster })
    })
    this.isRefreshing = false
    this.setState({ isLoading: false })
  }

  private readonly holdPage = () => this.page.current?.setNativeProps({ scrollEnabled: false })

  private readonly onReleaseRow = async (_leagueId: string, newOrder: readonly string[]) => {
    this.page.current?.setNativeProps({ scrollEnabled: true })
    this.setState({ newOrder })
    await this.inTurn(() => this.props.saveLeaguesOrder(newOrder))
    this.setState((now) => (now.newOrder === newOrder ? { newOrder: null } : null))
  }

  private readonly renderRow = ({ item, ...handle }: SortableRowProps<LeagueTeam>) => (
    <LeagueRow
      {...handle}
      leagueName={item.league.name}
      onStartReorder={this.holdPage}
      teamImageUrl={item.team.imageUrl}
      teamName={item.team.name}
    />
  )

  override render() {
    const { items, order } = this.props
    const { isLoading, newOrder } = this.state
    if (isLoading && !order.length) return <ScreenContainer loading />
    return (
      <ScreenContainer column containerStyle={styles.list} noPadding scroll scrollRef={this.page}>
        <SortableList
          items={items}
          onReleaseRow={this.onReleaseRow}
          order={newOrder ?? order}
          renderRow={this.renderRow}
        />
      </ScreenContainer>
    )
  }
}

export const EditLeagueOrderScreen = connector(withNavigationFocus(BaseEditLeagueOrderScreen))

// A row brings the other 4 of the 16 points.
const styles = StyleSheet.create({ list: { paddingVertical: 12 } })
