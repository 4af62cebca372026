import { Component } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { getLeaguePoints, getPlayerProjectedPoints } from '@/api/vuzazad/actions/league'
import { getPlayerWeekStats } from '@/api/vuzazad/actions/playerStats'
import { getBootstrapByKey } from '@/config/bootstrap/selectors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_POINTS } from '@/config/features/features'
import { getCurrentSeason, getCurrentWeek, hasWeekGamesRunning } from '@/domain/game/selectors'
import { getSelectedLeagueId, getSelectedWeek } from '@/domain/selected/selectors'
import type { RootState } from '@/store/types'
import { repeatedLoad } from '@/util/repeatedLoad'
import { withCompanion } from '../withCompanion'

const connector = connect(
  ({ configState, gameState, playerStatsState, selectedState }: RootState) => {
    const week = getSelectedWeek(selectedState) ?? getCurrentWeek(gameState)
    return {
      isLive: hasWeekGamesRunning({ gameState, week }),
      leagueId: getSelectedLeagueId(selectedState),
      pollingInterval: Number(
        getBootstrapByKey({ configState, key: 'player.stats.polling.interval' }),
      ),
      season: getCurrentSeason(gameState),
      statUpdateId: playerStatsState.statUpdateId,
      week,
    }
  },
  { getLeaguePoints, getPlayerProjectedPoints, getPlayerWeekStats },
)

const SECOND = 1000
const POINTS_INTERVAL = 30
const PROJECTIONS_INTERVAL = 300

class BaseLivePoints extends Component<ConnectedProps<typeof connector>> {
  private readonly points = repeatedLoad(async () => {
    const { getLeaguePoints, getPlayerWeekStats, statUpdateId } = this.props
    const wanted = this.wanted()
    if (!wanted) return null
    const { leagueId, ...ofWeek } = wanted
    await getLeaguePoints({ leagueId, ...ofWeek })
    await getPlayerWeekStats({ ...ofWeek, positionCategories: [], statUpdateId })
    // What is no number above zero would ask without a pause.
    const { isLive, pollingInterval } = this.props
    return isLive ? (pollingInterval > 0 ? pollingInterval : POINTS_INTERVAL) * SECOND : null
  })

  private readonly projections = repeatedLoad(async () => {
    const wanted = this.wanted()
    if (!wanted) return null
    await this.props.getPlayerProjectedPoints(wanted)
    return this.props.isLive ? PROJECTIONS_INTERVAL * SECOND : null
  })

  /** Undefined where the points aren't counted by the server, or nothing is selected. */
  private wanted() {
    const { leagueId, season, week } = this.props
    const isOn = FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_POINTS)
    return isOn && leagueId && season && week ? { leagueId, season, week } : undefined
  }

  private start() {
    this.points.start()
    this.projections.start()
  }

  override componentDidMount() {
    this.start()
  }

  override componentDidUpdate(before: BaseLivePoints['props']) {
    const { isLive, leagueId, week } = this.props
    const isSame = before.leagueId === leagueId && before.week === week && before.isLive === isLive
    if (!isSame) this.start()
  }

  override componentWillUnmount() {
    this.points.stop()
    this.projections.stop()
  }

  override render() {
    return null
  }
}

/** Keeps the points of the selected week fresh, for whatever is drawn inside, while games are on. */
export const withPlayerPoints = withCompanion(connector(BaseLivePoints))
