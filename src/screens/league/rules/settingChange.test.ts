/*
 * Exercises the logic of the rules form without rendering it. `deskOf` builds the catalogue, draft
 * times and league settings, so that a case states only the settings it is about. `choose` then
 * takes the form's first values, applies one change with its consequences, and works out what a
 * save would send. The later tests look at the first values alone.
 */
import { reduceGameSettings } from '@/domain/game/gameRecords'
import { sampleSettings } from '@/testing/league/sampleReply'
import { formattedFullDate } from '@/util/dates'
import { getEdits } from './ruleChanges'
import { followChange } from './settingChange'
import { getInitialState, type SettingKey, type SettingValues } from './settingValues'

// All users see the date of an automatic draft in Pacific time.
const AUTO_DAY = new Date('2031-08-20T16:00Z')
/**
 * Two times on one day and one on the next, so that cases can tell a change of time from a change
 * of day. The month 7 is August, as months count from 0. The dates are built in local time, so
 * their days are the same in whatever zone the tests run.
 */
const LIVE = [
  [21, 19],
  [21, 20],
  [22, 19],
].map(([day, hour]) => new Date(2031, 7, day, hour))
/**
 * The defaults only keep the types plain strings, as `LIVE` has three moments.
 */
const [FIRST = '', SECOND = '', NEXT_DAY = ''] = LIVE.map((moment) => moment.toISOString())

const AUTO_DRAFT = { draftDate: '2031-08-20', draftTime: '', draftType: 'auto' }
/**
 * Holds the second time of its day, so that choosing `FIRST` is a real change.
 */
const LIVE_DRAFT = { draftDate: '2031-08-21', draftTime: SECOND, draftType: 'live' }

/**
 * '15-16-4' is missing from `playoffsTwo`, so it no longer fits when the length changes from 'one'
 * to 'two'.
 */
const PLANS = { playoffs: ['15-16-4', '16-17-4'], playoffsTwo: ['14-17-4'] }

const deskOf = (
  settings: object,
  draftTimes = { autoDraftDates: [AUTO_DAY], liveDraftDates: LIVE },
) => {
  // Plans are looked up by key, so each one serves as key and label: `{ '14-17-4': '14-17-4' }`.
  const options = Object.entries(PLANS).map(([key, plans]) => [
    key,
    { options: Object.fromEntries(plans.map((plan) => [plan, plan])) },
  ])
  // The default of '2' lets a case show that a league's own '0' waiver days are kept and not
  // replaced.
  const catalogue = reduceGameSettings({
    settings: { ...Object.fromEntries(options), numWaiverDays: { default: '2' } },
  })
  return { catalogue, draftTimes, leagueSettings: sampleSettings(settings) }
}

/** Changes one rule. `along`: other values that change in the form. `edits`: what a save sends. */
const choose = (
  desk: ReturnType<typeof deskOf>,
  key: SettingKey,
  value: SettingValues[SettingKey],
) => {
  const values = getInitialState({ ...desk, leagueName: 'Aces' })
  const { along, changed } = followChange(values, key, value, desk)
  // The keys come from `changed`, but the values need `along` too. When an automatic draft becomes
  // live, the new time is only in `along`, and `getEdits` reads it there for `draftDateAndTime`.
  const edits = getEdits(Object.keys(changed) as SettingKey[], { ...values, ...along, ...changed })
  return { along, edits }
}

test.each<[string, object, SettingKey, SettingValues[SettingKey], object]>([
  [
    'choosing a live draft selects the first available time',
    AUTO_DRAFT,
    'draftType',
    'live',
    { draftType: 'live', draftDate: '2031-08-21', draftDateAndTime: FIRST },
  ],
  [
    'choosing another day for a live draft selects a time on that day',
    LIVE_DRAFT,
    'draftDate',
    '2031-08-22',
    { draftDate: '2031-08-22', draftDateAndTime: NEXT_DAY },
  ],
  [
    'a new draft time is also sent as `draftDateAndTime`',
    LIVE_DRAFT,
    'draftTime',
    FIRST,
    { draftTime: FIRST, draftDateAndTime: FIRST },
  ],
  [
    'an automatic draft has a day but no time',
    LIVE_DRAFT,
    'draftType',
    'auto',
    { draftType: 'auto', draftDate: '2031-08-20' },
  ],
  ['an offline draft has no date', LIVE_DRAFT, 'draftType', 'offline', { draftType: 'offline' }],
  [
    'choosing an auction also saves its budget and time limits',
    { auctionBudget: '300' },
    'draftFormat',
    'auction',
    {
      draftFormat: 'auction',
      auctionBudget: '300',
      auctionNominationTime: '45',
      auctionBidInitialTime: '45',
      auctionBidResetTime: '10',
    },
  ],
  [
    'a waiver budget is sent with the waiver type',
    { waiverType: 'season budget' },
    'waiverBudget',
    '150',
    { waiverBudget: '150', waiverType: 'season budget' },
  ],
  [
    'playoff weeks that don’t fit longer matchups are cleared',
    { playoffSegmentSize: 'one', playoffs: '15-16-4' },
    'playoffSegmentSize',
    'two',
    { playoffSegmentSize: 'two', playoffWeeksAndNumTeams: '' },
  ],
  [
    'playoff weeks are sent with the length of their matchups',
    { playoffSegmentSize: 'one', playoffs: '15-16-4' },
    'playoffWeeksAndNumTeams',
    '16-17-4',
    { playoffSegmentSize: 'one', playoffWeeksAndNumTeams: '16-17-4' },
  ],
  [
    'choosing to lock keepers on a date saves today’s date, which the picker shows',
    { keeperLockType: 'draft_date' },
    'keeperLockType',
    'other_date',
    { keeperLockDate: formattedFullDate(new Date()), keeperLockType: 'other_date' },
  ],
])('%s', (_name, settings, key, value, edits) => {
  // Compares the whole object, so a case also fails if a save sends a value that it doesn't list.
  expect(choose(deskOf(settings), key, value).edits).toEqual(edits)
})

test('without available draft times, a save doesn’t change the draft date', () => {
  // With both lists empty, day and time fall back to ''. `moveDraft` leaves an empty day out of
  // `changed`, so the form clears its date while the save sends just the type.
  const desk = deskOf(AUTO_DRAFT, { autoDraftDates: [], liveDraftDates: [] })
  expect(choose(desk, 'draftType', 'live')).toEqual({
    along: { draftDate: '', draftTime: '' },
    edits: { draftType: 'live' },
  })
})

test.each<[string, object, Partial<SettingValues>]>([
  [
    'values that are off stay off',
    { maxPlayerTradesSeason: '0', numWaiverDays: '0', undroppableList: '0', waiverLock: '0' },
    { maxPlayerTradesSeason: '0', numWaiverDays: 0, undroppableList: 0, waiverLock: 0 },
  ],
  ['an empty value becomes the default', { waiverType: '' }, { waiverType: 'standings' }],
  [
    '"--" means no playoffs',
    { playoffSegmentSize: 'two', playoffsTwo: '--' },
    { playoffWeeksAndNumTeams: '' },
  ],
  [
    'playoff weeks for two-week matchups',
    { playoffSegmentSize: 'two', playoffsTwo: '14-17-4' },
    { playoffWeeksAndNumTeams: '14-17-4' },
  ],
  [
    'keepers that lock at the draft have no lock date',
    { keeperLockDate: '2031-08-01', keeperLockType: 'draft_date' },
    { keeperLockDate: '' },
  ],
  [
    'waivers for undrafted players, in the catalogue’s format',
    { postDraftWaivers: '1' },
    { postDraftWaivers: '1' },
  ],
])('the form begins with the league’s rules: %s', (_name, settings, values) => {
  // Looks only at the listed values, because the form holds many more rules.
  expect(getInitialState({ ...deskOf(settings), leagueName: 'Aces' })).toMatchObject(values)
})

test('a live draft’s date is in the user’s time zone', () => {
  // The stored day is the 20th, but the stored time is 20:00 on the 21st in local time. The form's
  // day has to follow the time.
  const desk = deskOf({ ...LIVE_DRAFT, draftDate: '2031-08-20' })
  expect(getInitialState({ ...desk, leagueName: 'Aces' }).draftDate).toBe('2031-08-21')
})
