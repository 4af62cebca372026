import { useState } from 'react'
import { getError, type WithMessages } from '@/store/errors'

/** What the server has refused, and the fields that the user has changed since. */
interface Answer {
  readonly changed: readonly string[]
  readonly errors: WithMessages['errors']
}

/**
 * The server's errors about the fields of a form. Each is shown until the user changes its field.
 * Returns a function that gives a field's properties.
 */
export const useFieldErrors = (errors: WithMessages['errors']) => {
  const [answer, setAnswer] = useState<Answer>({ changed: [], errors })
  const changed = answer.errors === errors ? answer.changed : []
  return (key: string, onChangeText: (text: string) => void) => ({
    errorText: changed.includes(key) ? undefined : getError({ key, state: { errors } }),
    onChangeText: (text: string) => {
      if (!changed.includes(key)) setAnswer({ errors, changed: [...changed, key] })
      onChangeText(text)
    },
  })
}
