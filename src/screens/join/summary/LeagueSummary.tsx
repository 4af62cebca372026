/*
 * Shows three sections of rules about one league: general information, main settings and starting
 * roster positions. The connector reads the league, its users and the season's roster slots from
 * the store, and a reducer for each section turns them into rows. The component itself only passes
 * data on.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { getGameRosterSlots } from '@/domain/game/selectors'
import { getLeague } from '@/domain/league/selectors'
import { i18nService } from '@/i18n/i18nService'
import { RuleSection } from '@/screens/league/information/RuleSection'
import { reduceRosterPositionsForDisplay } from '@/screens/league/information/rosterPositions'
import {
  MAIN_RULES,
  reduceLeagueSettingsForDisplay,
} from '@/screens/league/information/settingRows'
import type { RootState } from '@/store/types'
import { reduceLeagueInfoForDisplay } from './leagueInfo'

/**
 * Callers give just the league's id, so the sections follow the store when the league is loaded
 * again.
 */
const connector = connect(
  ({ gameState, leagueState }: RootState, { leagueId }: { readonly leagueId: string }) => ({
    league: getLeague({ leagueId, leagueState }),
    slots: getGameRosterSlots(gameState),
    users: leagueState.users,
  }),
)

/**
 * `league` can be undefined, hence the optional chaining. The reducers then receive undefined
 * settings and have to cope with them.
 */
const BaseLeagueSummary = ({ league, slots, users }: ConnectedProps<typeof connector>) => (
  <>
    <RuleSection
      rules={reduceLeagueInfoForDisplay({ league, users })}
      title={i18nService.t('leagueRules.leagueInfo')}
    />
    <RuleSection
      rules={reduceLeagueSettingsForDisplay({
        rows: MAIN_RULES,
        settings: league?.settings,
        withoutList: i18nService.t('global.none'),
      })}
      title={i18nService.t('leagueRules.leagueSettings')}
    />
    <RuleSection
      rules={reduceRosterPositionsForDisplay({
        isBrief: true,
        known: slots,
        rosterSlots: league?.settings?.rosterSlots,
      })}
      title={i18nService.t('leagueRules.startingRosterPositions')}
    />
  </>
)

export const LeagueSummary = connector(BaseLeagueSummary)
