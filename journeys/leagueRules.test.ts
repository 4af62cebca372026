/** @jest-environment node */

import { act, screen } from '@testing-library/react-native'
import { RULE_NAMES, type RuleName, ruleOf, titleInTools } from '@/domain/league/ruleTable'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { showDialog } from '@/platform/views/dialog'
import type { Reason } from '@/screens/commissioner/frame/refusal'
import { readFields, reasonsAgainst, toGroups } from '@/screens/commissioner/frame/ruleFields'
import { saveSettings } from '@/screens/commissioner/frame/saveSettings'
import { COMMISSIONER_TOOLS } from '@/screens/commissioner/help/commissionerTools'
import { EDITORS as EDITORS_IN_TOOLS } from '@/screens/commissioner/home/editors'
import { type HelpSection, LEARN_MORE } from '@/screens/league/help/learnMore'
import { saveRules } from '@/screens/league/rules/ruleChanges'
import { loadRules } from '@/screens/league/rules/rulesLoads'
import { SETTING_SECTIONS } from '@/screens/league/rules/settingCards'
import { draftTimesFor, followChange } from '@/screens/league/rules/settingChange'
import { getInitialState, type SettingKey } from '@/screens/league/rules/settingValues'
import { getStore } from '@/store/getStore'
import { setLeagueId } from '@/store/selectedSlice'
import { renderTools } from '@/testing/league/renderTools'
import { range } from '@/util/values'
import { FOUNDER } from '../server/leagues/owners'
import { RULE_NAMES as LEAGUE_RULES } from '../server/leagues/settings/rules/ruleTable'
import { outcome } from '../server/testing/outcome'
import { openLeague } from './support/openLeague'

/**
 * `jest.mocked` changes only the type. The tests rely on the dialog being a mock already.
 */
const dialog = jest.mocked(showDialog)

/** The editors hide fields without an effect. With these choices, only the draft format hides any. */
const NOTHING_HIDDEN = {
  keeperLockType: 'other_date',
  numKeeperPlayers: '2',
  numWaiverDays: '2',
  tradeReviewType: 'league',
  waiverType: 'season budget',
  weeklyTiesAllowed: '0',
}

/**
 * The league is opened once for all tests. Those tests edit its rules for real, so each one has to
 * load the present settings or set the ones it depends on.
 */
const open = async () => {
  const world = await openLeague({ week: 7, day: 'Tuesday', time: '12:00' })
  const { dispatch, getState, leagues, network } = world
  await world.signIn(FOUNDER.email)
  await world.launch()
  const [own] = getLeagueTeamsByUserId({ ...getState(), userId: FOUNDER.userId })
  const leagueId = own?.league.id ?? ''

  // Loads the rules and returns them as one snapshot, which both editors use to show and check
  // values. Edits made directly in the league bypass the store, so a snapshot taken before them is
  // outdated.
  const load = async () => {
    await dispatch(loadRules(leagueId))
    const { draftTimesState: draftTimes, gameState, leagueState } = getState()
    const leagueSettings = leagueState.leagues?.[leagueId]?.settings
    if (!leagueSettings) throw new Error('The league has no settings')
    return { catalogue: gameState.settings, draftTimes, leagueSettings }
  }
  /** The league's own value of a rule. Booleans are 1 and 0, as in requests. */
  const heldByLeague = (name: RuleName) => {
    // One rule goes by a different name in the league's settings, and the others share theirs.
    // Texts make values comparable across types: true becomes "1" and the number 2 becomes "2".
    const held = leagues.settings(leagueId)[name === 'autoActivate' ? 'isAutoActivate' : name]
    return String(typeof held === 'boolean' ? Number(held) : held)
  }

  /** The rules that have a field in the commissioner's tools. */
  const namesInTools = async () => {
    // The commissioner's screens work on the selected league, so it is set before any of them is
    // rendered.
    dispatch(setLeagueId(leagueId))
    const routes = Object.values(EDITORS_IN_TOOLS).flatMap((editors) => editors.map(([, to]) => to))
    const names = new Set<string>()
    // The two formats show different fields, so the names found under either one are collected in
    // a single set.
    for (const draftFormat of ['standard', 'auction']) {
      const edits = new Map(Object.entries({ ...NOTHING_HIDDEN, draftFormat }))
      leagues.editSettings({ edits, leagueId, userId: FOUNDER.userId })
      for (const route of routes) {
        const { unmount } = renderTools(getStore(), route)
        // The screens load their data after rendering. Waiting inside `act` lets React apply the
        // answers before the titles are looked up.
        await act(network.quiet)
        for (const name of RULE_NAMES) {
          // Looks for all matches, as a title may appear more than once on a screen and a query
          // for a single one would throw.
          if (screen.queryAllByText(titleInTools(name)).length > 0) names.add(name)
        }
        // Removes the screen, so that its titles aren't found again under the next route.
        unmount()
      }
    }
    return [...names]
  }
  return { dispatch, heldByLeague, leagueId, leagues, load, namesInTools }
}

const opened = open()
type Desk = Awaited<ReturnType<Awaited<typeof opened>['load']>>

/**
 * Stands in for the options of the one rule that is a date. Its keys are what gets chosen, so the
 * labels can stay empty.
 */
const DAYS = { '2026-10-20': '', '2026-10-21': '' }

/** Another value for a rule, or the same one if there is no other. */
const otherChoice = (name: RuleName, held: unknown, { catalogue }: Desk) => {
  if (typeof held === 'boolean') return !held
  const options = name === 'keeperLockDate' ? DAYS : catalogue?.[name]?.options
  const shown = String(held)
  // Picks the last option that differs from the present one. Of the options 1, 2 and 3, a rule at
  // 1 changes to 3, and a rule at 3 changes to 2.
  const other = Object.keys(options ?? {}).findLast((choice) => choice !== shown) ?? shown
  // Gives back the type that came in, since one editor may hold a number where the options have
  // texts as keys.
  return typeof held === 'number' ? Number(other) : other
}

/**
 * Puts both editors behind the same three functions, so that each test below can run once for
 * either of them. A save resolves to the reasons shown at the field itself, which may be none.
 */
interface Editor {
  readonly titleOf: (name: RuleName) => string
  /** The value that the editor shows. */
  readonly read: (name: RuleName, desk: Desk) => boolean | number | string
  /** Changes the rule and saves it. */
  readonly save: (
    name: RuleName,
    choice: boolean | number | string,
    desk: Desk,
  ) => Promise<readonly Reason[]>
}

/**
 * Works on the values of the form without rendering it. A refusal isn't returned here, so the
 * tests find it in the dialog.
 */
const FORM: Editor = {
  titleOf: (name) => ruleOf(name).title,
  read: (name, desk) => getInitialState({ ...desk, leagueName: '' })[name],
  save: async (name, choice, desk) => {
    const { dispatch, leagueId } = await opened
    const shown = getInitialState({ ...desk, leagueName: '' })
    const { along, changed } = followChange(shown, name, choice, desk)
    // The order matters: values that follow from the change replace the shown ones, and the change
    // itself wins over both.
    const values = { ...shown, ...along, ...changed }
    // Names just the settings in `changed`. Those that came along are part of the values, but
    // aren't listed as changed.
    const changedSettings = Object.keys(changed) as SettingKey[]
    await dispatch(saveRules({ changedSettings, leagueId, values }))
    return []
  },
}

const TOOLS: Editor = {
  titleOf: titleInTools,
  // The fields are read for a single rule, so the first value is the one of that rule. Without a
  // field, the result is an empty text.
  read: (name, { catalogue, leagueSettings }) =>
    Object.values<boolean | string>(readFields([name], leagueSettings, catalogue))[0] ?? '',
  save: async (name, choice, { leagueSettings }) => {
    const { dispatch, leagueId } = await opened
    // A field's key can differ from the rule's name, so it is looked up before the choice is
    // stored under it.
    const [field = ''] = Object.keys(readFields([name], leagueSettings))
    const attributes = toGroups([name], { [field]: choice })
    const reasons = await dispatch(saveSettings({ attributes, leagueId }))
    // Keeps the reasons that concern this rule. If the save gives back nothing, the list is empty.
    return reasonsAgainst(name, reasons ?? [])
  },
}

const EDITORS: readonly (readonly [string, Editor])[] = [
  ['the form of all rules', FORM],
  ['the commissioner’s tools', TOOLS],
]

/** Settings that aren't in the app's table of rules, because their fields are unlike all others. */
const SPECIAL: readonly string[] = [
  'divisions',
  'draftDate',
  'draftDateAndTime',
  'draftTime',
  'fractionalPts',
  'keeperLmNote',
  'leagueName',
  'leaguePassword',
  'membersInvite',
  'negativePts',
  'playoffs',
  'playoffsTwo',
  'playoffsTwoChampionship',
  'playoffWeeksAndNumTeams',
]

test('each rule of the league is in the app’s table and in both editors', async () => {
  const rows = SETTING_SECTIONS.flatMap(({ cards }) => cards.flatMap((card) => card.rows))
  // The keys are worded as places to look in, because they end up in the messages of a failed
  // test.
  const places: Readonly<Record<string, readonly string[]>> = {
    'the local league (server/leagues/settings/rules)': LEAGUE_RULES,
    'the app’s table (src/domain/league/rules)': RULE_NAMES,
    'the form of all rules (src/screens/league/rules/settingCards.ts)': rows.map(({ key }) => key),
    'the commissioner’s tools (src/screens/commissioner)': await (await opened).namesInTools(),
  }
  // Takes the union of all places, so a rule that was added to just one of them is required in the
  // other three. Special settings are left out even where they do appear.
  const rules = [...new Set(Object.values(places).flat())].filter((name) => !SPECIAL.includes(name))
  const missing = Object.entries(places).flatMap(([place, names]) =>
    rules.filter((name) => !names.includes(name)).map((name) => `"${name}" is missing in ${place}`),
  )
  expect(missing).toEqual([])
})

test.each(EDITORS)('a rule changed in %s is kept by the league', async (_name, editor) => {
  const { heldByLeague, load } = await opened
  const chosen: unknown[] = []
  const played: unknown[] = []
  // One rule after the other, each with a newly loaded desk, because a saved rule can change which
  // choices the next ones have.
  for (const name of RULE_NAMES) {
    const desk = await load()
    const choice = otherChoice(name, editor.read(name, desk), desk)
    await editor.save(name, choice, desk)
    chosen.push([name, String(typeof choice === 'boolean' ? Number(choice) : choice)])
    // Read right after the save, before a later rule can affect this one. Each entry carries the
    // name, so the comparison at the end shows every rule that was lost.
    played.push([name, heldByLeague(name)])
  }
  expect(dialog.mock.calls).toEqual([])
  expect(played).toEqual(chosen)
})

test.each(EDITORS)('a refusal shows which field is wrong in %s', async (_name, editor) => {
  const { load } = await opened
  const desk = await load()
  // A switch has two valid positions and no text that could be wrong, so rules with a boolean as
  // their unset value are skipped.
  const isSwitch = (name: RuleName) => typeof ruleOf(name).unset === 'boolean'
  for (const name of RULE_NAMES.filter((rule) => !isSwitch(rule))) {
    // Forgets the dialog of the rule before, which could otherwise pass for the answer to this
    // one.
    dialog.mockClear()
    const atField = await editor.save(name, 'nonsense', desk)
    // Without a dialog there is no last call, and the message becomes an empty text. The refusal
    // then has to appear at the field.
    const [{ message = '' } = {}] = dialog.mock.lastCall ?? []
    const isNamed = message.startsWith(`${editor.titleOf(name)}: `)
    // Name and message stand on both sides, so they can't cause a failure themselves but are
    // printed with it.
    expect([name, message, isNamed || atField.length > 0]).toEqual([name, message, true])
  }
})

/**
 * Turning the sections into JSON makes their text searchable at whatever depth it is nested.
 */
const textOf = (list: readonly HelpSection[], title: string) =>
  JSON.stringify(list.filter(({ HEADER }) => HEADER === title))

test('the help names choices as the editors do, and states the right defaults', async () => {
  const { catalogue } = await (await opened).load()
  const choicesOf = (name: RuleName) => Object.values(catalogue?.[name]?.options ?? {})
  const { DRAFT, TRADES, WAIVERS } = COMMISSIONER_TOOLS
  const explained = [...DRAFT, ...TRADES, ...WAIVERS]
  for (const name of ['draftFormat', 'draftType', 'tradeReviewType', 'waiverType'] as const) {
    const text = textOf(explained, titleInTools(name))
    // Choices that the help doesn't mention are appended to the name, so the comparison holds when
    // there are none and otherwise lists them.
    expect([name, ...choicesOf(name).filter((choice) => !text.includes(choice))]).toEqual([name])
  }

  const topics = Object.values(LEARN_MORE).flatMap(({ CONTENT }) => [...CONTENT.COMMISSIONER])
  const defaults = RULE_NAMES.flatMap((name) => {
    // Captures the words between "(Default: " and the closing bracket. A rule whose help has no
    // such words yields undefined and is left out below.
    const [, told] = /\(Default: ([^)]+)\)/.exec(textOf(topics, ruleOf(name).title)) ?? []
    const setting = catalogue?.[name]
    return told ? [[name, told, setting?.options?.[String(setting.default)]]] : []
  })
  // Guards the next check, which would also hold for an empty list if the pattern stopped
  // matching.
  expect(defaults.length).toBeGreaterThan(20)
  // Replaces the catalogue's label by the help's own words in the expected rows. A row passes only
  // if both are the same.
  expect(defaults).toEqual(defaults.map(([name, told]) => [name, told, told]))
})

test.each([
  ['a quick draft', { draftFormat: 'standard', draftPickTime: '30' }],
  ['a slow draft', { draftFormat: 'standard', draftPickTime: '120' }],
  ['a salary-cap draft of days', { draftFormat: 'auction', auctionNominationTime: '300' }],
  ['more teams', { draftFormat: 'standard', maxTeams: '20' }],
  ['a later first week', { startWeek: '9' }],
])('for %s, the app offers the times that the league accepts', async (_name, rules) => {
  const { leagueId, leagues, load } = await opened
  const desk = await load()
  const shown = getInitialState({ ...desk, leagueName: '' })
  // The rules of the case are laid over the form's values, as if the user had chosen them but not
  // yet saved.
  const offered = draftTimesFor({ ...shown, ...rules } as typeof shown, desk)
  // Asks the league by making the edit for real. The rules are sent together with the day in one
  // edit, so the time is judged under them and not under what the league had before.
  const isAccepted = (day: Readonly<Record<string, string>>) => {
    const edits = new Map(Object.entries({ ...rules, ...day }))
    return (
      outcome(() => leagues.editSettings({ edits, leagueId, userId: FOUNDER.userId })) === 'done'
    )
  }
  const { autoDraftDates, liveDraftDates } = desk.draftTimes
  // The candidates are filtered by the league and compared with the offer. This catches a time
  // that is offered but refused as well as one that is accepted but not offered.
  expect(offered.liveDraftDates).toEqual(
    liveDraftDates.filter((time) =>
      isAccepted({ draftDateAndTime: time.toISOString(), draftType: 'live' }),
    ),
  )
  expect(offered.autoDraftDates).toEqual(
    autoDraftDates.filter((time) =>
      isAccepted({ draftDate: time.toISOString().slice(0, 10), draftType: 'auto' }),
    ),
  )
})

/**
 * Two moments four days apart, on either side of the games: the first still allows a start in week
 * 7, the second moves it to week 8.
 */
const [THIS_WEEK, LATER] = ['2026-10-27T16:00:00.000Z', '2026-10-31T16:00:00.000Z']

test.each([
  ['without a draft date', { draftType: 'live', draftDate: '' }, 7],
  ['with a draft before this week’s games', { draftType: 'live', draftDateAndTime: THIS_WEEK }, 7],
  ['with a draft after them', { draftType: 'live', draftDateAndTime: LATER }, 8],
  ['with an automatic draft before them', { draftType: 'auto', draftDate: '2026-10-27' }, 7],
  ['with an offline draft', { draftType: 'offline' }, 7],
])('%s, the app offers the start weeks that the league accepts', async (_name, rules, first) => {
  const { leagueId, leagues, load } = await opened
  const edit = (edits: object) =>
    leagues.editSettings({
      edits: new Map(Object.entries(edits)),
      leagueId,
      userId: FOUNDER.userId,
    })
  // Sets every rule that the start weeks may depend on, since earlier tests have left their own.
  // Week 14 leaves room for the case's draft date; with the later one, week 7 would be refused.
  // The rules of the case come last and win.
  edit({ draftFormat: 'standard', draftPickTime: '60', maxTeams: '10', startWeek: '14', ...rules })
  // Loaded after the edit, which went to the league directly and isn't in the store yet.
  const desk = await load()
  const row = SETTING_SECTIONS.flatMap(({ cards }) => cards.flatMap((card) => card.rows)).find(
    (one) => one.key === 'startWeek',
  )
  // Narrows the row to one with choices. A missing row or another kind of control gives an empty
  // list, which then fails against the accepted weeks.
  const choices =
    row?.control === 'choice'
      ? row.getChoices(getInitialState({ ...desk, leagueName: '' }), desk, 'startWeek')
      : []
  // Tries the weeks one by one. An accepted week stays in the league, but the choices were worked
  // out before from the desk and aren't affected.
  const accepted = range(1, 18).filter(
    (week) => outcome(() => edit({ startWeek: String(week) })) === 'done',
  )
  expect(choices.map(({ value }) => value)).toEqual(accepted)
  // States the first week outright, so that the app and the league can't pass by agreeing on a
  // wrong one.
  expect(accepted[0]).toBe(first)
})
