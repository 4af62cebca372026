/*
 * Checks what the tracker reports when an in-app message is shown, clicked and dismissed. The
 * spies on `Analytics.shared` write each view and action to `sent` as one line of text, and
 * `current` plays the last tracked view, which the tracker reads back. Each case sets `current`,
 * calls the handlers in that order and compares the whole of `sent`.
 */
import { Analytics } from '@/config/analytics/Analytics'
import inAppMessageTracker from './inAppMessages'
import type { ActionTrackingData, ViewTrackingData } from './trackingData'
import { page } from './trackingData'
import { trackingValues } from './trackingValues'

const sent: string[] = []
let current: ViewTrackingData | null

const ofMessage = (properties: ViewTrackingData['extraProperties']) =>
  properties?.pushID ? ` (${properties.pushID})` : ''

beforeEach(() => {
  // Emptied in place, since the constant is shared by all cases; otherwise the lines of one case
  // would show up in the next.
  sent.length = 0
  const analytics = Analytics.shared
  jest.spyOn(analytics, 'previousTrackingData', 'get').mockImplementation(() => current)
  jest.spyOn(analytics, 'trackView').mockImplementation((view, isForced) => {
    // From here on the message's own view is the previous one, so the tracker must have remembered
    // the page below it by itself.
    current = view
    const name = analytics.trackingName(view)
    sent.push(`${isForced ? 'again ' : ''}${name}${ofMessage(view.extraProperties)}`)
  })
  jest.spyOn(analytics, 'trackAction').mockImplementation((action) => {
    const { extraProperties, linkName }: Partial<ActionTrackingData> = action ?? {}
    sent.push(`${linkName}${ofMessage(extraProperties)}`)
  })
})

/**
 * The handlers are arrow functions held in fields, so they keep their `this` when taken off the
 * tracker.
 */
const { onDidDismissInAppMessage, onDidDisplayInAppMessage, inAppPushOpened } = inAppMessageTracker
const message = { messageId: 'msg-7' }
const { home } = trackingValues.view

test.each<[string, ViewTrackingData | null, string | null, string[]]>([
  [
    'that is closed reports the page below it again',
    page('feed', 'my feed', 'landing'),
    null,
    [
      ':feed:my feed:onesignal modal:msg-7 (msg-7)',
      'Close Modal (msg-7)',
      'again :feed:my feed:landing',
    ],
  ],
  [
    'whose link is opened doesn’t report the page below it again',
    home,
    'https://qor.example',
    [':home:home:onesignal modal:msg-7 (msg-7)', 'Engage Modal CTA (msg-7)'],
  ],
  [
    'that is clicked but has no link counts as closed',
    home,
    '',
    [':home:home:onesignal modal:msg-7 (msg-7)', 'Close Modal (msg-7)', 'again :home:home:landing'],
  ],
  [
    'that is shown before the first page counts as part of home',
    null,
    null,
    [':home:home:onesignal modal:msg-7 (msg-7)', 'Close Modal (msg-7)'],
  ],
])('a message %s', (_name, view, clickedUrl, expected) => {
  current = view
  onDidDisplayInAppMessage(message)
  // Null stands for no click at all; any other value, even one without a link, goes through the
  // handler.
  if (clickedUrl !== null) inAppPushOpened({ click_url: clickedUrl })
  onDidDismissInAppMessage(message)
  expect(sent).toEqual(expected)
})
