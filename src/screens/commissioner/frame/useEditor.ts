import { useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { AppDispatch } from '@/store/types'
import { doesExist } from '@/util/values'
import type { Reason } from './refusal'
import { type LeagueSettingsV3, saveSettings, trackChanges } from './saveSettings'
import { useDirtyAlert } from './useDirtyAlert'
import { useNavigationSave } from './useNavigationSave'

/** What the user has chosen, by field, in the order of the first choices. */
export type Changes<Values> = { readonly [Field in keyof Values]?: Values[Field] | undefined }

/** A field without a choice shows what the league has. */
export const shownValues = <Values extends object>(
  initial: Values,
  changes: Changes<Values>,
): Values => {
  const chosen = Object.entries(changes).filter(([, value]) => doesExist(value))
  return { ...initial, ...Object.fromEntries(chosen) }
}

/** What a choice in one field sets in others; undefined takes a choice back. */
export type Follow<Values> = (
  /** With the choice in it. */
  changes: Changes<Values>,
  field: keyof Values,
  /** What was shown before the choice. */
  shown: Values,
) => Changes<Values>

interface Editor<Values> {
  readonly follow?: Follow<Values>
  /** What the league has. */
  readonly initial: Values
  readonly isTold?: (reason: Reason) => boolean
  readonly leagueId: string
  readonly toAttributes: (changes: Changes<Values>, shown: Values) => LeagueSettingsV3
  /** Secrets, which no measurement may hold. */
  readonly untracked?: readonly (keyof Values)[]
}

/**
 * A form over the league's settings: it holds the user's choices, sends them alone with the
 * header's SAVE, and asks before they are lost.
 */
export const useEditor = <Values extends object>(editor: Editor<Values>) => {
  const { follow, initial, isTold, leagueId, toAttributes, untracked } = editor
  const dispatch = useDispatch<AppDispatch>()
  const [changes, setChanges] = useState<Changes<Values>>({})
  const [isDirty, setDirty] = useState(false)
  const [reasons, setReasons] = useState<readonly Reason[]>([])
  const latest = useRef(changes)

  const onValueChange =
    <Field extends keyof Values>(field: Field) =>
    (value: Values[Field]) => {
      const held = latest.current
      const changed: Changes<Values> = { ...held, [field]: value }
      const along = follow?.(changed, field, shownValues(initial, held))
      latest.current = { ...changed, ...along }
      setChanges(latest.current)
      setDirty(true)
    }

  const save = async () => {
    const sent = latest.current
    trackChanges(sent, untracked)
    setReasons([])
    const attributes = toAttributes(sent, shownValues(initial, sent))
    const refused = await dispatch(saveSettings({ attributes, isTold, leagueId }))
    if (refused) setReasons(refused)
    // What was chosen meanwhile is still to be saved.
    else if (latest.current === sent) setDirty(false)
  }
  useDirtyAlert(isDirty)
  useNavigationSave(save)

  const values = shownValues(initial, changes)
  /** What a control of the form takes. */
  const field = <Field extends keyof Values>(name: Field) => ({
    onValueChange: onValueChange(name),
    value: values[name],
  })
  return { changes, field, reasons, values }
}
