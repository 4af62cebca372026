import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { showDialog } from '@/platform/views/dialog'

/** Asks before an editor is left with changes that nobody has saved. */
export const useDirtyAlert = (isDirty: boolean) => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const { action } = event.data
        // A finger that has swiped the screen away can't be asked any more.
        if (!isDirty || action.type === 'POP') return
        event.preventDefault()
        showDialog({
          title: 'Discard Changes?',
          message: 'If you exit now, you will lose your unsaved changes.',
          buttons: [
            { text: 'Keep Editing', style: 'cancel' },
            { text: 'Discard Changes', onPress: () => navigation.dispatch(action) },
          ],
        })
      }),
    [isDirty, navigation],
  )
}
