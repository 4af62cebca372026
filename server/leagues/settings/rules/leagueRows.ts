import { nextStartWeek, startWeeks, teams } from './options'
import type { RuleRows } from './rule'

/** Rules about the league itself. */
export const LEAGUE_ROWS = {
  leagueName: {
    title: 'League Name',
    editable: 'always',
    group: 'basicSettings',
    sentAs: 'name',
    isTyped: true,
    titleInTools: 'League Name',
  },
  leaguePassword: {
    editable: 'always',
    group: 'basicSettings',
    sentAs: 'password',
    isTyped: true,
    titleInTools: 'League Password',
  },
  autoActivate: {
    title: 'Auto-Activate next year',
    editable: 'always',
    group: 'basicSettings',
    sentAs: 'isAutoActivate',
  },
  membersInvite: { title: 'Invitations by Members', editable: 'always' },
  viewable: {
    title: 'Viewable by public',
    initial: '0',
    editable: 'always',
    group: 'basicSettings',
    sentAs: 'isViewable',
  },
  maxTeams: {
    title: 'Teams',
    options: teams(4, 6, 8, 10, 12, 14, 16, 18, 20),
    suggested: '10',
    editable: 'beforeDraft',
    group: 'basicSettings',
  },
  // The divisions have an editor of their own.
  divisions: { title: 'Divisions' },
  startWeek: {
    title: 'Start Week',
    options: startWeeks,
    suggested: nextStartWeek,
    editable: 'beforeDraft',
    group: 'scheduleSettings',
    titleInTools: 'League Start',
  },
} as const satisfies RuleRows
