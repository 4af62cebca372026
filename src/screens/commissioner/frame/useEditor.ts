import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import { useDispatch } from 'react-redux'
import { useShown } from '@/loading/useShown'
import { showDialog } from '@/platform/views/dialog'
import type { AppDispatch } from '@/store/types'
import { doesExist } from '@/util/values'
import type { Reason } from './refusal'
import { type LeagueSettingsV3, saveSettings, trackChanges } from './saveSettings'
import { useDirtyAlert } from './useDirtyAlert'

/** Lets the header's SAVE button call the latest `save`. */
const useNavigationSave = (save: () => Promise<void>) => {
  const { setParams } = useNavigation<NavigationProp<ParamListBase>>()
  const latest = useRef(save)
  latest.current = save
  // `onSavePress` is set only once, because new parameters draw the whole navigator again.
  useShown(true, () =>
    setParams({
      onSavePress: () => {
        Keyboard.dismiss()
        return latest.current()
      },
    }),
  )
}

/** The user's changes by field, in the order in which the fields were first changed. */
export type Changes<Values> = { readonly [Field in keyof Values]?: Values[Field] | undefined }

/** The form's values: the league's own, with the user's changes. */
export const shownValues = <Values extends object>(
  initial: Values,
  changes: Changes<Values>,
): Values => {
  const chosen = Object.entries(changes).filter(([, value]) => doesExist(value))
  return { ...initial, ...Object.fromEntries(chosen) }
}

/** Returns new values for other fields when the user changes `field`. `undefined` resets one. */
export type Follow<Values> = (
  /** All changes, including the latest one. */
  changes: Changes<Values>,
  field: keyof Values,
  /** The form's values before the latest change. */
  shown: Values,
  /** The changes before the latest one. */
  held?: Changes<Values>,
) => Changes<Values>

interface Form<Values> {
  readonly follow?: Follow<Values> | undefined
  /** The league's own values. */
  readonly initial: Values
  /** Resolves with true if the changes are saved. */
  readonly save: (changes: Changes<Values>, shown: Values) => Promise<boolean>
}

/**
 * Holds the user's changes to the league's values. The header's SAVE button saves them, and a
 * dialog asks before the user leaves without saving.
 */
export const useForm = <Values extends object>({ follow, initial, save }: Form<Values>) => {
  const [changes, setChanges] = useState<Changes<Values>>({})
  const [isDirty, setDirty] = useState(false)
  const latest = useRef(changes)

  /** Changes several fields at once. */
  const choose = (chosen: Changes<Values>) => {
    latest.current = { ...latest.current, ...chosen }
    setChanges(latest.current)
    setDirty(true)
  }
  const onValueChange =
    <Field extends keyof Values>(field: Field) =>
    (value: Values[Field]) => {
      const held = latest.current
      const changed: Changes<Values> = { ...held, [field]: value }
      choose({ ...changed, ...follow?.(changed, field, shownValues(initial, held), held) })
    }

  /** Drops saved changes, so that the form shows the league's latest values. */
  const forgetSaved = () => {
    if (isDirty) return
    latest.current = {}
    setChanges(latest.current)
  }

  const newest = useRef<{ readonly outcome: Promise<boolean>; readonly sent: Changes<Values> }>(
    null,
  )
  const savingAll = useCallback(
    () => (newest.current?.sent === latest.current ? newest.current.outcome : undefined),
    [],
  )
  useDirtyAlert(isDirty, savingAll)
  useNavigationSave(async () => {
    const sent = latest.current
    const own = { outcome: save(sent, shownValues(initial, sent)), sent }
    newest.current = own
    const isSaved = await own.outcome
    if (newest.current === own) newest.current = null
    // Changes that were made during the request aren't saved yet.
    if (isSaved && latest.current === sent) setDirty(false)
  })

  const values = shownValues(initial, changes)
  /** Properties for a field's control. */
  const field = <Field extends keyof Values>(name: Field) => ({
    onValueChange: onValueChange(name),
    value: values[name],
  })
  return { changes, choose, field, forgetSaved, values }
}

interface Editor<Values> extends Omit<Form<Values>, 'save'> {
  readonly isTold?: (reason: Reason) => boolean
  readonly leagueId: string
  /** Returns a message if the changes can't be saved as they are. */
  readonly missing?: (changes: Changes<Values>, shown: Values) => string | undefined
  readonly toAttributes: (changes: Changes<Values>, shown: Values) => LeagueSettingsV3
  /** Fields with secrets, which analytics must not get. */
  readonly untracked?: readonly (keyof Values)[]
}

/** A form for league settings. Only the changes are sent. */
export const useEditor = <Values extends object>(editor: Editor<Values>) => {
  const { follow, initial, isTold, leagueId, missing, toAttributes, untracked } = editor
  const dispatch = useDispatch<AppDispatch>()
  const [reasons, setReasons] = useState<readonly Reason[]>([])

  const save = async (changes: Changes<Values>, shown: Values) => {
    const message = missing?.(changes, shown)
    if (message) {
      showDialog({ title: 'Error', message })
      return false
    }
    trackChanges(changes, untracked)
    setReasons([])
    const attributes = toAttributes(changes, shown)
    const refused = await dispatch(saveSettings({ attributes, isTold, leagueId }))
    if (refused) setReasons(refused)
    return !refused
  }
  return { ...useForm({ follow, initial, save }), reasons }
}
