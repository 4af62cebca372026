/*
 * Checks that the size in the style of the box reaches the requested address. At two pixels per
 * point, 200 by 300 becomes `h_400,w_600`, and `q_80` is the default quality of backgrounds.
 */
import { render, screen } from '@testing-library/react-native'
import { PixelRatio } from 'react-native'
import { ImageBackground } from './ImageBackground'

jest.mock('@/config/environment/hosts', () => ({ cdnDomain: 'https://composer.test' }))
jest.spyOn(PixelRatio, 'getPixelSizeForLayoutSize').mockImplementation((points) => points * 2)

test('the picture is requested in the size of its box', () => {
  render(
    <ImageBackground
      source="https://photos.test/a.png"
      style={{ height: 200, width: 300 }}
      testID="photo"
    />,
  )
  expect(screen.getByTestId('photo').props.source.uri).toContain('/q_80,h_400,w_600,c_fill/')
})
