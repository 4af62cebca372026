import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { holdPage } from '@/platform/system/unsavedWork'
import { showDialog } from '@/platform/views/dialog'

/**
 * Asks before an editor is left with changes that nobody has saved. `savingAll` is there while all
 * of them are on their way, and tells whether they have arrived.
 */
export const useDirtyAlert = (isDirty: boolean, savingAll?: () => Promise<boolean> | undefined) => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  // A browser that goes back several pages at once wants to leave as often.
  const isAsking = useRef(false)
  useEffect(() => (isDirty ? holdPage() : undefined), [isDirty])
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const { action } = event.data
        // A finger that has swiped the screen away can't be asked any more.
        if (!isDirty || action.type === 'POP') return
        event.preventDefault()
        if (isAsking.current) return
        isAsking.current = true
        const leave = () => navigation.dispatch(action)
        const answer = (follow?: () => void) => () => {
          isAsking.current = false
          follow?.()
        }
        const saving = savingAll?.()
        if (saving) {
          saving.then((isSaved) => answer(isSaved ? leave : undefined)())
          return
        }
        showDialog({
          title: 'Discard Changes?',
          message: 'If you exit now, you will lose your unsaved changes.',
          buttons: [
            { text: 'Keep Editing', style: 'cancel', onPress: answer() },
            { text: 'Discard Changes', onPress: answer(leave) },
          ],
        })
      }),
    [isDirty, navigation, savingAll],
  )
}
