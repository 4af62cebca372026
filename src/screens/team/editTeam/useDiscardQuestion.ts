import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { useRef } from 'react'
import { useShown } from '@/navigation/useShown'

/** Tells the button that leads back whether it has to ask before it discards what was typed. */
export const useDiscardQuestion = (isChanged: boolean) => {
  const { setParams } = useNavigation<NavigationProp<ParamListBase>>()
  const latest = useRef(isChanged)
  latest.current = isChanged
  useShown(true, () => setParams({ isChanged: () => latest.current }))
}
