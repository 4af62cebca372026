import { useState } from 'react'

/** A form's values, and those that the user has touched since they were last saved. */
export const useTouched = <Values extends object>(first: Values | (() => Values)) => {
  const [values, setValues] = useState(first)
  const [touched, setTouched] = useState<readonly (keyof Values)[]>([])

  /** `along` are values that follow from the change; they count as touched only when named. */
  const change = (changed: Partial<Values>, along: Partial<Values> = {}) => {
    setValues((held) => ({ ...held, ...along, ...changed }))
    const keys = Object.keys(changed) as (keyof Values)[]
    setTouched((held) => [...held, ...keys.filter((key) => !held.includes(key))])
  }
  /** What was saved, unless the user has changed it again meanwhile. */
  const settle = (saved: Partial<Values>) =>
    setValues((held) => {
      setTouched((keys) => keys.filter((key) => !(key in saved) || saved[key] !== held[key]))
      return held
    })
  return { change, settle, touched, values }
}
