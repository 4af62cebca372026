import { count, yesOrNo } from '../ruleReaders'
import type { RuleRows } from './rule'

/** Rules about the league itself. */
export const LEAGUE_ROWS = {
  startWeek: {
    title: 'Start Week',
    titleInTools: 'League Start',
    ...count('startWeek', 1),
    group: 'scheduleSettings',
    listedAs: 'startOfSeason',
    help: 'not needed',
  },
  autoActivate: {
    title: 'Auto-Activate next year',
    titleInTools: 'Auto-Activate Next year',
    ...yesOrNo('isAutoActivate'),
    group: 'basicSettings',
    sentAs: 'isAutoActivate',
    listedAs: null,
    help: 'not needed',
  },
  viewable: {
    title: 'Viewable by public',
    ...yesOrNo('viewable'),
    group: 'basicSettings',
    sentAs: 'isViewable',
    listedAs: 'viewableToPublic',
    help: 'not needed',
  },
  maxTeams: {
    title: 'Teams',
    ...count('maxTeams', 12),
    group: 'basicSettings',
    listedAs: 'teams',
    help: {
      topic: 'TEAMS',
      commissioner: [
        'Choose how many teams can play in your league. You can change this until the draft, but not to fewer teams than have already joined. (Default: 10 teams)',
      ],
      members: [
        'How many teams can play in the league. The commissioner can change this until the draft. (Default: 10 teams)',
      ],
    },
  },
} as const satisfies RuleRows
