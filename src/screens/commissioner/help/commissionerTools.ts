import { type RuleName, titleInTools } from '@/domain/league/ruleTable'
import {
  DRAFT_ORDER,
  type HelpSection,
  KEEPERS,
  LEARN_MORE,
  MAX_ADDS_PER_SEASON,
  MAX_ADDS_PER_WEEK,
  ROSTER_LOCK_TYPE,
  section,
  TIME_PER_PICK,
  TRADE_DEADLINE,
  TRADE_REJECT_TIME,
} from '@/screens/league/help/learnMore'

/** Explains a rule, under the same title as in the editor. */
const about = (rule: RuleName, text: string) => section(titleInTools(rule), text)

/** Explains each option of a rule. */
const choices = (rule: RuleName, texts: Readonly<Record<string, string>>): HelpSection => ({
  HEADER: titleInTools(rule),
  BODY: Object.entries(texts).map(([choice, CONTENT]) => ({ HEADER: choice, CONTENT })),
})

/** Topic → help texts for the commissioner's settings. */
export const COMMISSIONER_TOOLS = {
  ADDS_DROPS: [
    MAX_ADDS_PER_WEEK,
    MAX_ADDS_PER_SEASON,
    about(
      'undroppableList',
      'Keep teams from dropping the top players on QOR Razedod’s undroppable list, so no one can hand a star to a friend. (Default: Off)',
    ),
    ROSTER_LOCK_TYPE,
  ],
  DIVISIONS_SCHEDULING_PLAYOFFS: [
    section(
      'League Divisions',
      'Split your league into two to four divisions, each with its own standings and at least one team. You can rename them and move teams around until the playoffs start. (Default: No divisions)',
    ),
    section(
      'Scheduling',
      'Every team plays every other team once, whatever its division. Then the schedule repeats.',
    ),
    section(
      'Playoffs',
      'The best teams in the league make the playoffs, even if they’re all in one division. To make division games matter more, use division record as the standings tiebreaker.',
    ),
  ],
  DRAFT: [
    choices('draftType', {
      'Live Online':
        'Managers meet in the draft room at the time you set and take turns picking players. (Default)',
      Autopick:
        'Every team is drafted automatically on the date you choose, based on its manager’s rankings.',
      Offline: 'Draft outside the app whenever you like, then enter the teams on the website.',
    }),
    choices('draftFormat', {
      'Standard Draft': 'Teams take turns picking one player per round. (Default)',
      'Auction Draft':
        'In a Salary Cap draft, managers take turns nominating players, and every team can bid on them. All teams have the same budget, and the highest bid wins. (Default budget: $200)',
    }),
    DRAFT_ORDER,
    TIME_PER_PICK,
  ],
  KEEPERS: [
    KEEPERS,
    about(
      'keeperLockType',
      'Let managers change their keepers until the draft, or until an earlier date you set. (Default: At the Draft)',
    ),
    section(
      'Draft Pick Trades',
      'Let teams trade next season’s draft picks. (Default: Not Allowed)',
    ),
  ],
  PLAYOFFS: LEARN_MORE.PLAYOFFS.CONTENT.COMMISSIONER,
  SCORING: [
    section(
      'Scoring Options',
      'With fractional points, every yard counts: at 1 point per 10 yards, 57 yards score 5.7 points instead of 5. With negative points, lost yards cost points: losing 20 yards scores −2 points instead of 0. (Default: Both on)',
    ),
  ],
  TIES: LEARN_MORE.TIES.CONTENT.COMMISSIONER,
  TRADES: [
    choices('tradeReviewType', {
      'No Review': 'Trades go through as soon as both managers agree.',
      'Commissioner Veto':
        'You can approve a trade right away, or reject it before the reject time ends. (Default)',
      'League Votes':
        'Managers who aren’t part of the trade can vote against it. If more than half do, it’s rejected.',
    }),
    TRADE_REJECT_TIME,
    TRADE_DEADLINE,
    about(
      'maxPlayerTradesSeason',
      'Set how many trades a team can make each season. Choose 0 to turn trades off. (Default: No Limit)',
    ),
  ],
  WAIVERS: [
    section(
      'Waivers',
      'Dropped players go on waivers first, so every team gets a fair chance to claim them. When waivers end, one claim wins. Players no one claims become free agents.',
    ),
    about(
      'numWaiverDays',
      'Set how many days players stay on waivers. Choose 0 to turn waivers off: dropped players are free agents right away. (Default: 1 day)',
    ),
    choices('waiverType', {
      'Resets to Inverse Standings':
        'The team lowest in the standings has the first claim. The order resets every week. (Default)',
      'Move to Last After Claim': 'A team that wins a claim moves to the end of the line.',
      'Waivers Acquisition Budget':
        'Managers bid on players from a budget, and the highest offer wins. A Season Budget lasts all season; a Weekly Budget resets every week. (Default budget: $100)',
    }),
    about('waiverLock', 'Choose whether free agents lock once their game starts. (Default: Yes)'),
  ],
} satisfies Readonly<Record<string, readonly HelpSection[]>>
