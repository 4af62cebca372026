/*
 * Builds the help texts for the commissioner's settings once, when the module loads. For each rule
 * that `rulesOn` lists under a topic, `aboutRules` takes the league's general help, a replacement
 * from `own`, or nothing; `inOwnWords` turns a replacement into a section. Topics that need more
 * than rules mix these results with hand-written sections, and the order of the arrays is the
 * order of the help. `satisfies` checks the shape of every topic but keeps the exact keys, so a
 * misspelt topic name fails to compile where it is used.
 */
import { offlineDrafts } from '@/config/environment/hosts'
import type { HelpTopic } from '@/domain/league/rules/rule'
import { type RuleName, titleInTools } from '@/domain/league/ruleTable'
import {
  about,
  type HelpSection,
  type HelpSubsection,
  LEARN_MORE,
  rulesOn,
  section,
} from '@/screens/league/help/learnMore'

/** Help on a rule in the tools' own words: a text, or a text for each option. */
type OwnText = string | Readonly<Record<string, string | Omit<HelpSubsection, 'HEADER'>>>

/** Explains a rule in the tools' own words, under the same title as in the editor. */
const inOwnWords = (name: RuleName, text: OwnText): HelpSection => ({
  HEADER: titleInTools(name),
  BODY:
    typeof text === 'string'
      ? [text]
      : Object.entries(text).map(([option, words]) => ({
          HEADER: option,
          ...(typeof words === 'string' ? { CONTENT: words } : words),
        })),
})

/**
 * Help on the rules of a topic: the same as in the league, except for rules with a text in `own`.
 * Rules with null are left out.
 */
const aboutRules = (
  topic: HelpTopic,
  own: { readonly [Name in RuleName]?: OwnText | null } = {},
): readonly HelpSection[] =>
  rulesOn(topic).flatMap((name) => {
    // Three answers are possible: a text or a record of texts replaces the general help, null
    // drops the rule, and undefined means that `own` doesn't mention it. Only names from
    // `rulesOn(topic)` are looked up, so an entry for a rule of another topic has no effect. The
    // order of the sections also comes from `rulesOn`, not from the order of the keys in `own`.
    const text = own[name]
    // `flatMap` makes the empty array vanish, so no gap is left. `WAIVERS` uses this for
    // `numWaiverDays`: its section is already placed by hand right after the introduction, and
    // would appear twice without the null. Null has to be caught before `inOwnWords`, where
    // `Object.entries(null)` would throw.
    if (text === null) return []
    // A single string gives a section with one paragraph; a record gives one subsection per
    // option. For `draftType` that makes three: "Live Online" and "Autopick" have their string
    // wrapped as `CONTENT`, while "Offline" is an object and so brings its `PAGE` button along.
    // Options keep the order in which they are written, but keys that look like whole numbers
    // would move to the front.
    return text === undefined ? about(name) : inOwnWords(name, text)
  })

/** The page for the teams of a draft that was held outside the app. */
export const OFFLINE_TEAMS = { TITLE: 'Enter Teams', URI: offlineDrafts }

/** Topic → help texts for the commissioner's settings. */
export const COMMISSIONER_TOOLS = {
  ADDS_DROPS: [
    ...aboutRules('ADDS_DROPS', {
      undroppableList:
        'Keep teams from dropping the top players on QOR Razedod’s undroppable list, so no one can hand a star to a friend. (Default: Off)',
    }),
    ...aboutRules('LINEUPS'),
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
  DRAFT: aboutRules('DRAFT', {
    draftType: {
      'Live Online':
        'Managers meet in the draft room at the time you set and take turns picking players. (Default)',
      Autopick:
        'Every team is drafted automatically on the date you choose, based on its manager’s rankings.',
      Offline: {
        CONTENT: 'Draft outside the app whenever you like, then enter the teams on the website.',
        PAGE: OFFLINE_TEAMS,
      },
    },
    draftFormat: {
      'Standard Draft': 'Teams take turns picking one player per round. (Default)',
      'Auction Draft':
        'In a Salary Cap draft, managers take turns nominating players, and every team can bid on them. All teams have the same budget, and the highest bid wins. (Default budget: $200)',
    },
  }),
  KEEPERS: [
    ...aboutRules('KEEPERS', {
      keeperLockType:
        'Let managers change their keepers until the draft, or until an earlier date you set. (Default: At the Draft)',
    }),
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
  TIES: aboutRules('TIES'),
  TRADES: aboutRules('TRADES', {
    tradeReviewType: {
      'No Review': 'Trades go through as soon as both managers agree.',
      'Commissioner Veto':
        'You can approve a trade right away, or reject it before the reject time ends. (Default)',
      'League Votes':
        'Managers who aren’t part of the trade can vote against it. If more than half do, it’s rejected.',
    },
    maxPlayerTradesSeason:
      'Set how many trades a team can make each season. Choose 0 to turn trades off. (Default: No Limit)',
  }),
  WAIVERS: [
    section(
      'Waivers',
      'Dropped players go on waivers first, so every team gets a fair chance to claim them. When waivers end, one claim wins. Players no one claims become free agents.',
    ),
    inOwnWords(
      'numWaiverDays',
      'Set how many days players stay on waivers. Choose 0 to turn waivers off: dropped players are free agents right away. (Default: 1 day)',
    ),
    ...aboutRules('WAIVERS', {
      numWaiverDays: null,
      postDraftWaivers: null,
      waiverBudget: null,
      waiverType: {
        'Resets to Inverse Standings':
          'The team lowest in the standings has the first claim. The order resets every week. (Default)',
        'Move to Last After Claim': 'A team that wins a claim moves to the end of the line.',
        'Waivers Acquisition Budget':
          'Managers bid on players from a budget, and the highest offer wins. A Season Budget lasts all season; a Weekly Budget resets every week. (Default budget: $100)',
      },
      waiverLock: 'Choose whether free agents lock once their game starts. (Default: Yes)',
    }),
  ],
} satisfies Readonly<Record<string, readonly HelpSection[]>>
