/*
 * Runs the real dialog queue and `DialogHost` together. Dialogs are queued before and after the
 * host is mounted, then answered by button or by the modal's close request. `answers` records
 * which callbacks ran, and `shown` reads the title in front.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Modal } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { type DialogButton, showDialog } from './dialog'
import { DialogHost } from './dialogHost'

jest.unmock('@/platform/views/dialog')

const shown = () => screen.queryByRole('heading')?.props.children
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
const goBack = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose')

test('each dialog waits for the answer to the one before, unless it tells the same; the back button can only cancel', () => {
  const answers: string[] = []
  const button = (text: string, style: DialogButton['style'] = 'default') => ({
    onPress: () => answers.push(text),
    style,
    text,
  })
  showDialog({ title: 'Trade failed' })
  // Equal to the dialog before it, so one press of OK must lead straight to "Drop player?".
  showDialog({ title: 'Trade failed' })
  showDialog({ buttons: [button('Keep', 'cancel'), button('Drop')], title: 'Drop player?' })
  render(
    <SafeAreaInsetsContext value={{ bottom: 48, left: 0, right: 0, top: 24 }}>
      <DialogHost />
    </SafeAreaInsetsContext>,
  )
  // The host is already mounted here, so the change must run inside `act`.
  act(() => showDialog({ buttons: [button('Update')], title: 'New version' }))

  expect(shown()).toBe('Trade failed')
  press('OK')
  expect(shown()).toBe('Drop player?')
  goBack()
  expect(answers).toEqual(['Keep'])
  expect(shown()).toBe('New version')
  // This dialog has no cancel button, so going back leaves it open and adds no answer.
  goBack()
  expect(shown()).toBe('New version')
  press('Update')
  expect(answers).toEqual(['Keep', 'Update'])
  expect(shown()).toBeUndefined()
})
