/*
 * Checks that each promoted game's card offers the button for its state, entered or not, and that
 * one press calls `open` once; the hook is mocked, so the state comes from the table.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useFreeToPlay } from '@/components/freeToPlay/useFreeToPlay'
import { FreeToPlayPromo } from './FreeToPlayPromo'

jest.mock('@/components/freeToPlay/useFreeToPlay')

test.each([
  ['sundaypicks', false, 'Play now'],
  ['sundaypicks', true, 'See my picks'],
  ['cardpack', false, 'Open pack'],
  ['cardpack', true, 'See my cards'],
] as const)('the card of %s (already entered: %s) has the button "%s"', (game, opened, button) => {
  const open = jest.fn()
  jest.mocked(useFreeToPlay).mockReturnValue({ open, opened })
  render(<FreeToPlayPromo campaign="test" environment="production" game={game} userId="ann" />)
  fireEvent.press(screen.getByRole('button', { name: button }))
  expect(open).toHaveBeenCalledTimes(1)
})
