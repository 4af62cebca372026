import { useState } from 'react'
import { getError, type WithMessages } from '@/store/errors'

/**
 * The server's errors about the fields of a form. Each is shown until the user changes its field.
 * Returns a function that gives a field's properties.
 */
export const useFieldErrors = (errors: WithMessages['errors']) => {
  const [answer, setAnswer] = useState({ errors, changed: [] as readonly string[] })
  const changed = answer.errors === errors ? answer.changed : []
  return (key: string, onChangeText: (text: string) => void) => ({
    errorText: changed.includes(key) ? undefined : getError({ key, state: { errors } }),
    onChangeText: (text: string) => {
      if (!changed.includes(key)) setAnswer({ errors, changed: [...changed, key] })
      onChangeText(text)
    },
  })
}
