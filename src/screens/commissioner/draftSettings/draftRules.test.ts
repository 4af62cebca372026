/*
 * Checks the draft rules without rendering the editor. `pick` replays a user's choices as the form
 * would, and the tests compare the moment shown, the attributes sent and the message about a
 * missing time. The last test covers the lists of days and times that the dropdowns offer.
 */
import { momentOfAutoDraft } from '@/domain/draftTimes/autoDraftDay'
import { getDraftDateOptions, getDraftTimeOptions } from '@/domain/draftTimes/draftDay'
import type { LeagueSettings } from '@/domain/league/types'
import { type Changes, shownValues } from '../frame/useEditor'
import {
  type DraftRules,
  draftRulesOf,
  followDraftRules,
  getShownMoment,
  missingMoment,
  toAttributes,
} from './draftRules'

/**
 * Months count from 0, so 8 is September. The hour is local, which keeps the expected days and
 * hours the same in any time zone.
 */
const at = (day: number, hour: number) => new Date(2026, 8, day, hour)
const FIRST = at(3, 18)
const NEXT_DAY = at(4, 18)
/**
 * `flatMap` with `?? []` leaves out a day for which `momentOfAutoDraft` returns nothing, so the
 * list has no gaps.
 */
const times = {
  autoDraftDates: ['2026-09-05', '2026-09-06'].flatMap((day) => momentOfAutoDraft(day) ?? []),
  liveDraftDates: [FIRST, at(3, 21), NEXT_DAY],
}

/**
 * A catalogue entry of which just the default matters here.
 */
const setting = (byDefault: string) => ({
  default: byDefault,
  id: undefined,
  options: {},
  title: undefined,
})
/**
 * Covers the ways a rule gets its first value. The saved budget of 0 gives way to the catalogue's
 * '300', while the saved pick time of '90' wins over the catalogue's '60'. `auctionBidResetTime`
 * is in neither object, yet the auction row below expects '10' for it.
 */
const initial = draftRulesOf(
  {
    auctionBidInitialTime: '30',
    auctionBudget: 0,
    draftDateTime: FIRST.toISOString(),
    draftPickTime: '90',
    draftType: 'live',
  } as LeagueSettings,
  { auctionBudget: setting('300'), draftPickTime: setting('60') },
)
const follow = followDraftRules(initial)

/**
 * A union of pairs, one for each field, so a field can't be paired with a value of another field's
 * type. In this file it hides TypeScript's own `Pick`.
 */
type Pick = { [Field in keyof DraftRules]: [Field, DraftRules[Field]] }[keyof DraftRules]

/** The form's changes after the user has chosen these values one after the other. */
const pick = (picks: readonly Pick[]) => {
  // `held` has the changes before a choice and `changes` those after it. `follow` compares the
  // two, so it must get the old ones too. Its result is spread last so that it can discard earlier
  // choices: after a new day and time, choosing 'auto' sets both back to undefined.
  let held: Changes<DraftRules> = {}
  for (const [field, value] of picks) {
    const changes = { ...held, [field]: value }
    held = { ...changes, ...follow(changes, field, shownValues(initial, held), held) }
  }
  return held
}

const SAME_MOMENT = { draftDate: '2026-09-03', draftDateTime: FIRST.toISOString() }
const NEXT_MOMENT = { draftDate: '2026-09-04', draftDateTime: NEXT_DAY.toISOString() }
/**
 * The day has to come first, because choosing a day discards the time chosen before it.
 */
const toNextDay: Pick[] = [
  ['draftDate', NEXT_MOMENT.draftDate],
  ['draftDateTime', NEXT_MOMENT.draftDateTime],
]

// Each row has a name, the choices, the moment shown and the `draftSettings` sent. Going back to
// the first day shows the saved time again and sends nothing, as a live draft is sent by its time
// and none was chosen. Going back to the first type still sends `draftType`, since a choice counts
// as a change even if it equals the saved value.
test.each<[string, Pick[], object, object]>([
  ['nothing', [], SAME_MOMENT, {}],
  ['another moment', toNextDay, NEXT_MOMENT, { draftDateTime: NEXT_MOMENT.draftDateTime }],
  [
    'another day without its time',
    [['draftDate', '2026-09-04']],
    { draftDate: '2026-09-04', draftDateTime: '' },
    {},
  ],
  ['the first day again', [...toNextDay, ['draftDate', '2026-09-03']], SAME_MOMENT, {}],
  [
    'another type',
    [...toNextDay, ['draftType', 'auto']],
    { draftDate: '', draftDateTime: '' },
    { draftType: 'auto' },
  ],
  [
    'another type and its day',
    [
      ['draftType', 'auto'],
      ['draftDate', '2026-09-05'],
    ],
    { draftDate: '2026-09-05', draftDateTime: '' },
    { draftDate: '2026-09-05', draftType: 'auto' },
  ],
  [
    'the first type again',
    [
      ['draftType', 'offline'],
      ['draftType', 'live'],
    ],
    SAME_MOMENT,
    { draftType: 'live' },
  ],
  [
    'an auction, with the league’s rules or their defaults',
    [['draftFormat', 'auction']],
    SAME_MOMENT,
    {
      auctionBidInitialTime: '30',
      auctionBidResetTime: '10',
      auctionBudget: '300',
      auctionNominationTime: '45',
      draftFormat: 'auction',
    },
  ],
  [
    'a standard draft, which keeps the league’s time per pick',
    [['draftFormat', 'standard']],
    SAME_MOMENT,
    { draftFormat: 'standard', draftOrderType: 'snake', draftPickTime: '90' },
  ],
])('the draft’s time, and what is sent, after choosing %s', (_name, picks, moment, sent) => {
  const changes = pick(picks)
  expect(getShownMoment(initial, changes)).toEqual(moment)
  expect(toAttributes(changes, shownValues(initial, changes))).toEqual({ draftSettings: sent })
})

test('a live draft on a new day can’t be saved without a time', () => {
  const message = (...picks: Pick[]) => {
    const changes = pick(picks)
    return missingMoment(initial)(changes, shownValues(initial, changes))
  }
  // September 4 has no time yet, so one is asked for. September 3 is the league's own day, for
  // which the saved time of 18:00 is used again.
  expect(message(['draftDate', '2026-09-04'])).toBe('Choose a draft time, too.')
  expect(message(['draftDate', '2026-09-03'])).toBeUndefined()
  expect(message(...toNextDay)).toBeUndefined()
})

test('each type of draft has its own days, and each day its own times', () => {
  // Without a second argument no day is chosen, and the list has just the days on offer.
  const daysOf = (draftType: string, selectedDraftDate = '') =>
    getDraftDateOptions({ ...times, draftType, selectedDraftDate }).map(({ label }) => label)
  expect(daysOf('live')).toEqual(['Thursday, Sep 3', 'Friday, Sep 4'])
  expect(daysOf('auto')).toEqual(['Saturday, Sep 5', 'Sunday, Sep 6'])
  // The league's own day stays in the list even if the server no longer offers it.
  expect(daysOf('live', '2026-09-01').at(-1)).toBe('Tuesday, Sep 1')

  // Compares local hours, which makes the ISO values readable. Noon on September 4 isn't on offer,
  // so it is added after 18 instead of being sorted in.
  const timesOf = (selectedDraftDate: string, chosen?: Date) =>
    getDraftTimeOptions({
      ...times,
      selectedDraftDate,
      selectedDraftDateTime: chosen?.toISOString() ?? '',
    }).map(({ value }) => new Date(value).getHours())
  expect(timesOf('2026-09-03')).toEqual([18, 21])
  expect(timesOf('2026-09-04', at(4, 12))).toEqual([18, 12])
})
