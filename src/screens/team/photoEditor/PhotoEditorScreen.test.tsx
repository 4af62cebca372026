/*
 * Takes one photo through four presses of "Use Photo": before the layout, with a failed crop, with
 * a refused save and with a save that succeeds. The order matters, because each step starts from
 * the state that the last one left.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { NavigationService } from '@/navigation/NavigationService'
import { cropPhoto } from '@/platform/system/photos/cropPhoto'
import { createVuzazadStore } from '@/store/getStore'
import { pass } from '@/testing/steps'
import { PhotoEditorScreen } from './PhotoEditorScreen'

jest.mock('@/platform/system/photos/choosePhoto')
jest.mock('@/platform/system/photos/cropPhoto')

const image = { name: 'me.jpg', type: 'image/jpeg', uri: 'file:1' }

const usePhoto = async () => {
  fireEvent.press(screen.getByRole('button', { name: 'Use Photo' }))
  await pass(500)
}

test('a photo that couldn’t be cropped or saved stays open to be tried again', async () => {
  const goBack = jest.spyOn(NavigationService, 'goBack').mockReturnValue()
  const onSubmit = jest.fn()
  const store = createVuzazadStore()
  const photo = { height: 500, image, width: 1000 }
  render(
    <Provider store={store}>
      <PhotoEditorScreen onSubmit={onSubmit} photo={photo} />
    </Provider>,
  )
  // The area is still 0 by 0, so the press is ignored.
  await usePhoto()
  expect(cropPhoto).not.toHaveBeenCalled()

  const layout = { height: 600, width: 375, x: 0, y: 0 }
  act(() => screen.getByTestId('photoArea').props.onLayout({ nativeEvent: { layout } }))
  jest.mocked(cropPhoto).mockRejectedValueOnce(new Error('No room left'))
  await usePhoto()
  const [toast] = store.getState().flowState.alerts
  expect(toast?.message).toBe('Error processing image: No room left')
  expect(goBack).not.toHaveBeenCalled()

  jest.mocked(cropPhoto).mockResolvedValue('file:2')
  // Just the first save is refused. The next call returns undefined, which counts as saved.
  onSubmit.mockResolvedValueOnce(false)
  await usePhoto()
  expect(onSubmit).toHaveBeenCalledTimes(1)
  expect(goBack).not.toHaveBeenCalled()

  await usePhoto()
  const whole = { height: 500, width: 1000, ...image }
  // The circle is 375 - 2 * 16 = 343 points wide and the photo is shown at 343 / 500 = 0.686, so
  // the side is 343 / 0.686 = 500 and x is 171.5 / 0.686 = 250.
  const square = { side: expect.closeTo(500), x: expect.closeTo(250), y: 0 }
  expect(cropPhoto).toHaveBeenLastCalledWith(whole, square, 240)
  expect(onSubmit).toHaveBeenCalledWith({ ...image, uri: 'file:2' })
  expect(goBack).toHaveBeenCalledWith('photo-editor')
})
