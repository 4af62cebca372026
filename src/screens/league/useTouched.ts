import { useState } from 'react'

interface Form<Values> {
  /** Those that the user has touched since they were last saved, the first one first. */
  readonly touched: readonly (keyof Values)[]
  readonly values: Values
}

/** A form's values, and which of them are still to be saved. */
export const useTouched = <Values extends object>(first: () => Values) => {
  const [form, setForm] = useState<Form<Values>>(() => ({ touched: [], values: first() }))

  /** `along` are values that follow from the change; they count as touched only when named. */
  const change = (changed: Partial<Values>, along: Partial<Values> = {}) =>
    setForm(({ touched, values }) => ({
      touched: [...new Set([...touched, ...(Object.keys(changed) as (keyof Values)[])])],
      values: { ...values, ...along, ...changed },
    }))
  /** What was saved, unless the user has changed it again meanwhile. */
  const settle = (saved: Partial<Values>) =>
    setForm(({ touched, values }) => ({
      touched: touched.filter((key) => !(key in saved) || saved[key] !== values[key]),
      values,
    }))
  return { ...form, change, settle }
}
