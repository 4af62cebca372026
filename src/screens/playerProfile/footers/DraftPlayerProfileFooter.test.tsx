/*
 * Tests the draft room's footer against a fake draft. Frames that the test feeds in change what
 * the footer shows, and presses are checked by the last frame sent. Each test opens the draft tab
 * first and then starts the clock, since the buttons depend on whose turn it is.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { newest, picked, say } from '@/testing/draft/fakeDraft'
import { openDraftTab } from '@/testing/draft/openDraftTab'
import { pass } from '@/testing/steps'
import { DraftPlayerProfileFooter } from './DraftPlayerProfileFooter'

const Footer = () => <DraftPlayerProfileFooter playerId="a" />
/**
 * Wrapped in `act`, so the changes a frame causes are drawn before the next check.
 */
const hear = (frame: Readonly<Record<string, unknown>>) => act(() => say(frame))
const startClock = () => hear({ op: 'time_for_pick', current_time: 1000, pick_time: 91_000 })

test.each([
  ['standard', 'DRAFT PLAYER', 'pick_player', 'YOU ARE 3 PICKS AWAY'],
  ['auction', 'NOMINATE PLAYER', 'nominate_player', 'YOU ARE 2 PICKS AWAY'],
])('%s draft: "%s" works, but not in a pause', async (draftFormat, caption, op, pausedCaption) => {
  await openDraftTab(Footer, draftFormat)
  startClock()
  expect(screen.getByText(caption)).toBeOnTheScreen()
  fireEvent.press(screen.getByRole('button', { name: 'Draft player' }))
  expect(newest().sent.at(-1)).toEqual({ op, player_id: 'a', number: 1 })
  // Until a reply comes, the button is busy and goes by another name.
  expect(screen.getByRole('button', { name: 'Loading button' })).toBeBusy()

  // Once the failure and the pause are in, the button has its own name back but is disabled, and
  // the caption counts picks instead.
  hear({ op: 'failure', message: 'The draft is paused.' })
  hear({ op: 'pause', value: true })
  expect(screen.getByText(pausedCaption)).toBeOnTheScreen()
  expect(screen.getByRole('button', { name: 'Draft player' })).toBeDisabled()
})

test('a player can be added to the queue and removed until a team picks the player', async () => {
  await openDraftTab(Footer)
  startClock()
  const toggle = () => fireEvent.press(screen.getByRole('button', { name: 'Queue player' }))
  toggle()
  // The same operation adds and removes: `qrank` is 0 for adding and -1 for removing.
  expect(newest().sent.at(-1)).toEqual({ op: 'change_queue', player_id: 'a', qrank: 0 })
  hear({ op: 'queue_changed', player_id: 'a', qrank: 0 })
  expect(screen.getByText('REMOVE FROM QUEUE')).toBeOnTheScreen()
  await pass(300)
  toggle()
  expect(newest().sent.at(-1)).toEqual({ op: 'change_queue', player_id: 'a', qrank: -1 })

  // A picked player can't be queued, so the button is gone and not just disabled.
  hear(picked(1, 2, 'a'))
  expect(screen.queryByRole('button', { name: 'Queue player' })).toBeNull()
})
