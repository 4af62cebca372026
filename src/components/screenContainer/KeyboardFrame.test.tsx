/*
 * Checks that a form's bottom padding equals the keyboard's height, whatever bars lie above the
 * form. A bar makes the form shorter and has to add its own height to `HeaderHeightContext`, or
 * the padding comes out too small.
 */
import { HeaderHeightContext } from '@react-navigation/elements'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { DeviceEventEmitter, KeyboardAvoidingView } from 'react-native'
import { FeatureService } from '@/config/features/FeatureService'
import { BaseDraftAlert } from '../draftAlert/DraftAlert'
import { TabView } from '../tabs/TabView'
import { renderTabBar } from '../tabs/TopTabBar'
import { Text } from '../text/Text'
import { KeyboardFrame } from './KeyboardFrame'

const HEADER = 88
const WINDOW = 800
const KEYBOARD = 300

const form = (
  <KeyboardFrame>
    <Text>League name</Text>
  </KeyboardFrame>
)
const inTab = (
  <TabView
    navigationState={{ index: 0, routes: [{ key: 'league', title: 'League' }] }}
    onIndexChange={jest.fn()}
    renderScene={() => form}
    renderTabBar={renderTabBar}
  />
)
const belowAlert = (
  <BaseDraftAlert draftDate="2026-08-30T19:00:00Z" leagueId="7">
    {form}
  </BaseDraftAlert>
)

// The number is the height of the bar between the header and the form.
test.each<[string, number, ReactElement]>([
  ['right below the header', 0, form],
  ['in a tab', 48, inTab],
  ['below the draft alert', 48, belowAlert],
])('a form %s ends where the keyboard begins', async (_name, bar, page) => {
  jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockReturnValue(true)
  render(<HeaderHeightContext value={HEADER}>{page}</HeaderHeightContext>)
  // With a bar, the form is 800 - 88 - 48 = 664 high and begins 88 + 48 = 136 down the window. The
  // keyboard's top at 500 is then at 500 - 136 = 364 within the form, which leaves 664 - 364 = 300
  // to pad. Without the bar's 48 in the offset, it would be 252.
  const layout = { height: WINDOW - HEADER - bar, width: 360, x: 0, y: 0 }
  // The event goes up from the text to the nearest `onLayout` handler, that of the
  // `KeyboardAvoidingView`.
  fireEvent(screen.getByText('League name'), 'layout', {
    nativeEvent: { layout },
    persist: jest.fn(),
  })
  const endCoordinates = { height: KEYBOARD, screenX: 0, screenY: WINDOW - KEYBOARD, width: 360 }
  await act(async () => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates }))
  const [frame] = screen.UNSAFE_getByType(KeyboardAvoidingView).children
  expect(frame).toHaveProperty('props.style', expect.arrayContaining([{ paddingBottom: KEYBOARD }]))
})
