import { useState } from 'react'

interface Form<Values> {
  /** Keys of the unsaved values, in the order in which the user changed them. */
  readonly touched: readonly (keyof Values)[]
  readonly values: Values
}

/** A form's values, with the keys of those that aren't saved yet. */
export const useTouched = <Values extends object>(first: () => Values) => {
  const [form, setForm] = useState<Form<Values>>(() => ({ touched: [], values: first() }))

  /** `along` changes further values without marking them as touched. */
  const change = (changed: Partial<Values>, along: Partial<Values> = {}) =>
    setForm(({ touched, values }) => ({
      touched: [...new Set([...touched, ...(Object.keys(changed) as (keyof Values)[])])],
      values: { ...values, ...along, ...changed },
    }))
  /** Marks values as saved, unless the user has changed them again. */
  const settle = (saved: Partial<Values>) =>
    setForm(({ touched, values }) => ({
      touched: touched.filter((key) => !(key in saved) || saved[key] !== values[key]),
      values,
    }))
  return { ...form, change, settle }
}
