import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import { useDispatch } from 'react-redux'
import { useShown } from '@/navigation/useShown'
import { showDialog } from '@/platform/views/dialog'
import type { AppDispatch } from '@/store/types'
import { doesExist } from '@/util/values'
import type { Reason } from './refusal'
import { type LeagueSettingsV3, saveSettings, trackChanges } from './saveSettings'
import { useDirtyAlert } from './useDirtyAlert'

/** Lets the header's SAVE call an editor's newest `save`. */
const useNavigationSave = (save: () => void) => {
  const { setParams } = useNavigation<NavigationProp<ParamListBase>>()
  const latest = useRef(save)
  latest.current = save
  // Set once: new parameters with every letter typed would draw the whole flow again.
  useShown(true, () =>
    setParams({
      onSavePress: () => {
        Keyboard.dismiss()
        latest.current()
      },
    }),
  )
}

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
  /** The choices before it. */
  held?: Changes<Values>,
) => Changes<Values>

interface Form<Values> {
  readonly follow?: Follow<Values> | undefined
  /** What the league has. */
  readonly initial: Values
  /** Resolves with whether the league has taken it. */
  readonly save: (changes: Changes<Values>, shown: Values) => Promise<boolean>
}

/**
 * Holds the user's choices over what the league has, saves them with the header's SAVE, and asks
 * before they are lost.
 */
export const useForm = <Values extends object>({ follow, initial, save }: Form<Values>) => {
  const [changes, setChanges] = useState<Changes<Values>>({})
  const [isDirty, setDirty] = useState(false)
  const latest = useRef(changes)

  /** For a control that chooses in several fields at once. */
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

  /** Shows the league's own again, unless there is something to save. */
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
    // What was chosen meanwhile is still to be saved.
    if (isSaved && latest.current === sent) setDirty(false)
  })

  const values = shownValues(initial, changes)
  /** What a control of the form takes. */
  const field = <Field extends keyof Values>(name: Field) => ({
    onValueChange: onValueChange(name),
    value: values[name],
  })
  return { changes, choose, field, forgetSaved, values }
}

interface Editor<Values> extends Omit<Form<Values>, 'save'> {
  readonly isTold?: (reason: Reason) => boolean
  readonly leagueId: string
  /** What the user must still choose, or the league wouldn't hear of a choice before it. */
  readonly missing?: (changes: Changes<Values>, shown: Values) => string | undefined
  readonly toAttributes: (changes: Changes<Values>, shown: Values) => LeagueSettingsV3
  /** Secrets, which no measurement may hold. */
  readonly untracked?: readonly (keyof Values)[]
}

/** A form over the league's settings, which sends the choices alone. */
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
