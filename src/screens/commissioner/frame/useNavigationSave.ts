import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { useRef } from 'react'
import { Keyboard } from 'react-native'
import { useShown } from '@/navigation/useShown'

/** Lets the header's SAVE call an editor's newest `save`. */
export const useNavigationSave = (save: () => void) => {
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
