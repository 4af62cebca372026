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

/** What a rule does, under the title that its editor shows. */
const about = (rule: RuleName, text: string) => section(titleInTools(rule), text)

/** A rule whose choices are explained one by one. */
const choices = (rule: RuleName, texts: Readonly<Record<string, string>>): HelpSection => ({
  HEADER: titleInTools(rule),
  BODY: Object.entries(texts).map(([choice, CONTENT]) => ({ HEADER: choice, CONTENT })),
})

/** What the commissioner's settings mean, by the editor that asks. */
export const COMMISSIONER_TOOLS = {
  ADDS_DROPS: [
    MAX_ADDS_PER_WEEK,
    MAX_ADDS_PER_SEASON,
    about(
      'undroppableList',
      'QOR Razedod keeps a list of the best players. Switch this on and no team can drop them, so that nobody can hand a star to a friend on the way out. (Default: Off)',
    ),
    ROSTER_LOCK_TYPE,
  ],
  DIVISIONS_SCHEDULING_PLAYOFFS: [
    section(
      'League Divisions',
      'Divide your league into two to four divisions, each with standings of its own and at least one team. You can name them and move teams between them until the playoffs begin. (Default: No divisions)',
    ),
    section(
      'Scheduling',
      'Every team meets all the others in turn, whatever their division, and then the round starts over.',
    ),
    section(
      'Playoffs',
      'The best teams of the whole league qualify, not the best of each division. To make division games count for more, let the division record break ties in the standings.',
    ),
  ],
  DRAFT: [
    choices('draftType', {
      'Live Online':
        'All managers meet in the draft room at the time that you set, and pick their players in turn. (Default)',
      Autopick:
        'The league drafts for everybody on the day that you choose, by each manager’s own rankings.',
      Offline:
        'You draft away from the app, at a time of your own. Afterwards you enter the teams on the website.',
    }),
    choices('draftFormat', {
      'Standard Draft': 'The teams take turns, and each picks one player in every round. (Default)',
      'Auction Draft':
        'In a Salary Cap draft the managers nominate players in turn, and everybody can bid for them from a budget that is the same for all. The highest bid wins the player. (Default budget: $200)',
    }),
    DRAFT_ORDER,
    TIME_PER_PICK,
  ],
  KEEPERS: [
    KEEPERS,
    about(
      'keeperLockType',
      'Choose until when managers can change their keepers: until the draft, or until a day before it that you set. (Default: At the Draft)',
    ),
    section(
      'Draft Pick Trades',
      'Choose whether next season’s draft picks can be part of a trade. (Default: Not Allowed)',
    ),
  ],
  PLAYOFFS: LEARN_MORE.PLAYOFFS.CONTENT.COMMISSIONER,
  SCORING: [
    section(
      'Scoring Options',
      'With fractional points every yard counts: at 1 point for 10 yards, a run of 57 yards is worth 5.7 points, and without them 5. With negative points lost yards cost something: 20 yards lost are worth −2 points, and without them 0. (Default: Both on)',
    ),
  ],
  TIES: LEARN_MORE.TIES.CONTENT.COMMISSIONER,
  TRADES: [
    choices('tradeReviewType', {
      'No Review': 'A trade takes place as soon as both managers have agreed on it.',
      'Commissioner Veto':
        'You can approve a trade at once, or stop it until the reject time is over. (Default)',
      'League Votes':
        'The managers who aren’t part of a trade can vote against it. It is stopped when more than half of them do.',
    }),
    TRADE_REJECT_TIME,
    TRADE_DEADLINE,
    about(
      'maxPlayerTradesSeason',
      'Set how many trades a team may make in a season. With 0 there are none. (Default: No Limit)',
    ),
  ],
  WAIVERS: [
    section(
      'Waivers',
      'A dropped player goes on waivers first. Until they end everybody can claim him, and then one of the claims wins; so it doesn’t matter who is awake first. A player whom nobody claims becomes a free agent.',
    ),
    about(
      'numWaiverDays',
      'Set how many days a player stays on waivers. With 0 days there are none, and whoever comes first can add him. (Default: 1 day)',
    ),
    choices('waiverType', {
      'Resets to Inverse Standings':
        'The team lowest in the standings has the first claim, and the order is set anew every week. (Default)',
      'Move to Last After Claim':
        'Whoever wins a claim goes to the end of the line, and everybody behind him moves up.',
      'Waivers Acquisition Budget':
        'Managers offer money from a budget, and the highest offer wins. A Season Budget is for the whole season, a Weekly Budget for each week. (Default budget: $100)',
    }),
    about(
      'waiverLock',
      'Choose whether free agents can no longer be added once their game has started. (Default: Yes)',
    ),
  ],
} satisfies Readonly<Record<string, readonly HelpSection[]>>
