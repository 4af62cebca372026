import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { useHeldPage } from '@/loading/useHeldPage'
import { showDialog } from '@/platform/views/dialog'

/**
 * Asks before the user leaves an editor with unsaved changes. If a request is already saving all of
 * them, `savingAll` returns it, and the editor closes once the request has succeeded.
 */
export const useDirtyAlert = (isDirty: boolean, savingAll?: () => Promise<boolean> | undefined) => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  // A browser that goes back several pages at once causes several events.
  const isAsking = useRef(false)
  useHeldPage(isDirty)
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const { action } = event.data
        // The stack's own swipe sends `POP` when the screen is already gone: too late to ask.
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
