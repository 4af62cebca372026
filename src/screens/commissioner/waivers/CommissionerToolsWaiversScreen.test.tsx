/*
 * Checks the editor for waivers and trades: which fields appear for which choices, and what a save
 * sends. Each test opens the screen with its own catalogue and settings, changes fields and then
 * compares the request's groups.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { SCREENS } from '@/navigation/screens'
import { openEditor, pressSave, sentSettings } from '@/testing/league/openEditor'
import { settle } from '@/testing/steps'

const choose = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }))
  await settle()
}

/**
 * Labels each value "Choice" plus the value, so pressing "Choice 0" picks "0".
 */
const options = (...values: string[]) => ({
  options: Object.fromEntries(values.map((value) => [value, `Choice ${value}`])),
})

test('settings without an effect are hidden, and a hidden reject time isn’t sent', async () => {
  await openEditor(SCREENS.COMMISSIONER_TOOLS_WAIVERS_ADDS_TRADES.KEY, {
    answers: { 'leagues/7/settings': {} },
    catalogue: {
      numTradeReviewDays: { options: { 1: 'One day', 2: 'Two days' } },
      numWaiverDays: options('0', '3'),
      tradeReviewType: { options: { '': 'Nobody', league: 'League' } },
      waiverType: options('standings', 'season budget'),
    },
    settings: { numWaiverDays: '3', tradeReviewType: 'league', waiverType: 'standings' },
  })
  // A query returns null for a missing field, where a `getBy` call would throw.
  const budget = () => screen.queryByLabelText('Seasonal budget text field')
  expect(budget()).toBeNull()
  await choose('Choice season budget')
  fireEvent.changeText(screen.getByLabelText('Seasonal budget text field'), '150')
  // Zero waiver days hide the budget, but the 150 typed before is still sent.
  await choose('Choice 0')
  expect(budget()).toBeNull()

  expect(screen.getByRole('button', { name: 'Two days' })).toBeSelected()
  // This choice is hidden by the next one, so the request has no reject time.
  await choose('One day')
  await choose('Nobody')
  expect(screen.queryByText('Trade Reject Time')).toBeNull()
  await choose('Free Agents')
  await pressSave()
  // The field returns with "Two days", not with the "One day" that was never sent.
  await choose('League')
  expect(screen.getByRole('button', { name: 'Two days' })).toBeSelected()
  expect(sentSettings()).toEqual([
    {
      rosterSettings: {
        numWaiverDays: '0',
        usePostDraftWaivers: false,
        waiverBudget: '150',
        waiverType: 'season budget',
      },
      tradeSettings: { tradeReviewType: null },
    },
  ])
})

test('an emptied budget stays empty, and is sent as an empty text', async () => {
  await openEditor(SCREENS.COMMISSIONER_TOOLS_WAIVERS_ADDS_TRADES.KEY, {
    answers: { 'leagues/7/settings': {} },
    catalogue: {},
    settings: { numWaiverDays: '3', waiverType: 'season budget' },
  })
  const budget = () => screen.getByLabelText('Seasonal budget text field')
  // The settings give no budget, so the field starts at 100. Emptying it must not bring the 100
  // back.
  expect(budget()).toHaveProp('value', '100')
  fireEvent.changeText(budget(), '')
  expect(budget()).toHaveProp('value', '')
  await pressSave()
  expect(sentSettings().at(-1)).toEqual({
    rosterSettings: { waiverBudget: '' },
    tradeSettings: {},
  })
})
