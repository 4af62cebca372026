import { keepers } from '@/config/environment/hosts'
import { isKeeperLeague } from '@/domain/league/leagueRules'
import type { HelpTopic } from '@/domain/league/rules/rule'
import { RULE_NAMES, type RuleName, ruleOf } from '@/domain/league/ruleTable'
import type { LeagueSettings } from '@/domain/league/types'

// Help on the league's rules, in English only. The texts on each rule are in the table of rules.

/** A web page that opens inside the app. */
export interface HelpPage {
  readonly TITLE: string
  readonly URI: string
  /** Whether a league with these settings needs the page; default: every league does. */
  readonly isFor?: (leagueSettings: LeagueSettings | undefined) => boolean
}

/** A paragraph with its own heading. */
export interface HelpSubsection {
  readonly HEADER: string
  readonly CONTENT: string
  readonly PAGE?: HelpPage
}

export interface HelpSection {
  /** Unique in its list. */
  readonly HEADER: string
  readonly BODY?: readonly (HelpSubsection | string)[]
  readonly PAGE?: HelpPage
}

/** A section without subsections. */
interface TopicSection extends HelpSection {
  readonly BODY?: readonly string[]
}

export interface LearnMoreTopic {
  readonly TITLE: string
  readonly CONTENT: {
    readonly COMMISSIONER: readonly TopicSection[]
    readonly NON_COMMISSIONER: readonly TopicSection[]
  }
}

/** Help on one setting, in paragraphs. */
export const section = (HEADER: string, ...BODY: string[]): TopicSection => ({ HEADER, BODY })

export const KEEPERS_PAGE: HelpPage = {
  TITLE: 'Choose Your Keepers',
  URI: keepers,
  isFor: (leagueSettings) => isKeeperLeague({ leagueSettings }),
}

/** Rule → the page that the help on it links to. */
const PAGES: { readonly [Name in RuleName]?: HelpPage } = { numKeeperPlayers: KEEPERS_PAGE }

const textsOn = (name: RuleName) => {
  const { help } = ruleOf(name)
  return help === 'not needed' ? undefined : help
}

/** The rules that the help explains under a topic. */
export const rulesOn = (topic: HelpTopic) =>
  RULE_NAMES.filter((name) => textsOn(name)?.topic === topic)

/** Help on one rule, under the rule's own title. */
export const about = (name: RuleName, reader: 'commissioner' | 'members' = 'commissioner') => {
  const { [name]: PAGE } = PAGES
  const texts = section(ruleOf(name).title, ...(textsOn(name)?.[reader] ?? []))
  return PAGE ? { ...texts, PAGE } : texts
}

const hasText = ({ BODY = [] }: TopicSection) => BODY.length > 0

/** Help on all rules of these topics. */
const helpOn = (...topics: HelpTopic[]): LearnMoreTopic['CONTENT'] => {
  const names = topics.flatMap(rulesOn)
  return {
    COMMISSIONER: names.map((name) => about(name)).filter(hasText),
    NON_COMMISSIONER: names.map((name) => about(name, 'members')).filter(hasText),
  }
}

const TEAMS = helpOn('TEAMS')
const PLAYOFFS = helpOn('PLAYOFFS')

export const LEARN_MORE = {
  TEAMS_AND_DIVISIONS: {
    TITLE: 'Teams and Divisions',
    CONTENT: {
      COMMISSIONER: [
        ...TEAMS.COMMISSIONER,
        section(
          'Divisions',
          'Keep all teams in one group, or split them into divisions with their own standings. (Default: No divisions)',
        ),
      ],
      NON_COMMISSIONER: [
        ...TEAMS.NON_COMMISSIONER,
        section(
          'Divisions',
          'The commissioner can split the league into divisions with their own standings. (Default: No divisions)',
        ),
      ],
    },
  },
  DRAFT: { TITLE: 'Draft', CONTENT: helpOn('DRAFT') },
  ROSTERS: { TITLE: 'Rosters', CONTENT: helpOn('LINEUPS', 'KEEPERS') },
  TIES: { TITLE: 'Ties', CONTENT: helpOn('TIES') },
  WAIVERS_ADDS_DROPS: {
    TITLE: 'Waivers, Adds, Drops',
    CONTENT: helpOn('WAIVERS', 'ADDS_DROPS'),
  },
  TRADES: { TITLE: 'Trades', CONTENT: helpOn('TRADES') },
  PLAYOFFS: {
    TITLE: 'Playoffs',
    CONTENT: {
      COMMISSIONER: [
        section(
          'Playoffs',
          'Choose which weeks your playoffs run and how many teams make them. (Default: Weeks 16 to 17, 4 teams)',
        ),
        ...PLAYOFFS.COMMISSIONER,
      ],
      NON_COMMISSIONER: [
        section(
          'Playoffs',
          'When the playoffs run and how many teams make them. (Default: Weeks 16 to 17, 4 teams)',
        ),
        ...PLAYOFFS.NON_COMMISSIONER,
      ],
    },
  },
} as const satisfies Readonly<Record<string, LearnMoreTopic>>

const OF_SETTINGS = [
  LEARN_MORE.TEAMS_AND_DIVISIONS,
  LEARN_MORE.PLAYOFFS,
  LEARN_MORE.TIES,
  LEARN_MORE.WAIVERS_ADDS_DROPS,
  LEARN_MORE.TRADES,
]

/** Help for the league information screen, which shows these subjects together. */
export const LEAGUE_SETTINGS: LearnMoreTopic = {
  TITLE: 'League Settings',
  CONTENT: {
    COMMISSIONER: OF_SETTINGS.flatMap(({ CONTENT }) => [...CONTENT.COMMISSIONER]),
    NON_COMMISSIONER: OF_SETTINGS.flatMap(({ CONTENT }) => [...CONTENT.NON_COMMISSIONER]),
  },
}
