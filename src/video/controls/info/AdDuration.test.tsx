/*
 * Checks the countdown for a running ad, a missing current time and a time past the ad's end.
 */
import { render, screen } from '@testing-library/react-native'
import { AdDuration } from './AdDuration'

// 65.2 seconds round to 65, hence 1:05.
test.each([
  ['Ad : (0:05)', { adCurrentTime: 25, adDuration: 30 }],
  ['Ad : (1:05)', { adDuration: 65.2 }],
  ['Ad : (0:00)', { adCurrentTime: 31, adDuration: 30 }],
])('the rest of an ad is shown as "%s"', (text, times) => {
  render(<AdDuration {...times} />)
  expect(screen.getByText(text)).toBeTruthy()
})
