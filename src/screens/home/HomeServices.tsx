import { useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import { useShown } from '@/navigation/useShown'
import { casting } from '@/platform/services/casting/casting'
import type { RootState } from '@/store/types'
import { QORVuzazadVizbeeSignInDelegate } from './QORVuzazadVizbeeSignInDelegate'
import { startAssurance } from './startAssurance'

interface Props {
  /** Of the link by which a developer watches this device's analytics. */
  readonly griffonSessionId?: string | undefined
}

/** Shows nothing: tells outside services who the user is, and who wants to watch this device. */
export const HomeServices = ({ griffonSessionId }: Props) => {
  const userState = useSelector((state: RootState) => state.userState)
  const [delegate] = useState(() => new QORVuzazadVizbeeSignInDelegate())
  useEffect(() => casting.setSignInDelegate(delegate), [delegate])
  useEffect(() => delegate.setUserState(userState), [delegate, userState])

  const joinSession = () => {
    if (griffonSessionId) startAssurance(griffonSessionId)
  }
  useShown(true, joinSession, [griffonSessionId])
  return null
}
