/*
 * Runs `useFieldErrors` in a small form with two fields, to show that a change hides just the
 * error of its own field, until the server answers again.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { TextInput } from './TextInput'
import { useFieldErrors } from './useFieldErrors'

const REFUSED = { name: 'Use only letters.', password: 'Too short.' }

const Form = ({ errors }: { readonly errors: typeof REFUSED }) => {
  const [typed, setTyped] = useState({ name: 'Owls!', password: '42' })
  const field = useFieldErrors(errors)
  // The keys serve as field name, label and key of the error, so all three have to match
  // `REFUSED`.
  return Object.entries(typed).map(([key, value]) => (
    <TextInput
      {...field(key, (text) => setTyped((latest) => ({ ...latest, [key]: text })))}
      key={key}
      label={key}
      value={value}
    />
  ))
}

test('an error ends when its field is changed, and the next one is shown again', () => {
  const shown = () => Object.values(REFUSED).filter((text) => screen.queryByText(text))
  const { rerender } = render(<Form errors={REFUSED} />)
  expect(shown()).toEqual([REFUSED.name, REFUSED.password])
  fireEvent.changeText(screen.getByLabelText('name'), 'Owls?')
  expect(shown()).toEqual([REFUSED.password])
  expect(screen.getByLabelText('name')).toHaveProp('value', 'Owls?')
  // The copy has the same texts, but it is another object, and that alone makes it a new answer.
  rerender(<Form errors={{ ...REFUSED }} />)
  expect(shown()).toEqual([REFUSED.name, REFUSED.password])
})
