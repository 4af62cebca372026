import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { QORAPIConfig } from '@/auth/QORAPIConfig'
import { SESSION_TIMEOUT_MS } from '@/auth/tvProviders'
import type { Mvpd } from '@/auth/userRecords'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { useStillWanted } from '@/navigation/useStillWanted'
import { onForegroundChange } from '@/platform/system/appState'
import { onUrl, openUrl } from '@/platform/system/links'
import { showDialog } from '@/platform/views/dialog'
import { readCallback } from './signInEnd'
import { type SignInChoice, signInPath } from './signInPaths'

type UpdateMvpd = (mvpd: Mvpd | null) => Promise<void>

const NOT_SIGNED_IN = 'Your TV provider hasn’t signed you in. Please try again.'

/** Only a token that names the provider opens what his customers may watch. */
const askForNewToken = async () => {
  try {
    await QORAPIConfig.getAuthToken()
  } catch (cause) {
    throw new Error('The league couldn’t take over your sign-in. Please try again.', { cause })
  }
}

/**
 * The address of the provider's pages, made anew for each attempt and then now and again. It is empty
 * until the attempt has one, and null when none can be had.
 */
const useSignInAddress = (choice: SignInChoice, attempt: number) => {
  const [made, setMade] = useState<{ address: string | null; attempt: number }>()
  const address = made?.attempt === attempt ? made.address : ''
  const ask = useStillWanted()
  const renew = useEffectEvent(async () => {
    const isWanted = ask()
    const next = await signInPath()
      .makeAddress(choice)
      .catch(() => null)
    if (isWanted()) setMade({ address: next ?? (address || null), attempt })
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt needs another address
  useEffect(() => {
    renew()
    const renewal = setInterval(() => renew(), SESSION_TIMEOUT_MS)
    return () => clearInterval(renewal)
  }, [attempt])
  return address
}

/** Signs the user in with a provider, on pages inside the app or outside, and closes the flow. */
export const useProviderSignIn = (choice: SignInChoice, updateMvpd: UpdateMvpd) => {
  const [attempt, setAttempt] = useState(0)
  const [isEnding, setEnding] = useState(false)
  const isChecking = useRef(false)
  const hasOpened = useRef(false)
  const ask = useStillWanted()
  const address = useSignInAddress(choice, attempt)
  const isOutside = signInPath().isOutside(choice)

  const startOver = async (error: unknown) => {
    await updateMvpd(null)
    const message = error instanceof Error ? error.message : NOT_SIGNED_IN
    showDialog({ title: 'Sign In Failed', message })
    setEnding(false)
    setAttempt((last) => last + 1)
  }

  const readResult = async (end: string) => {
    const mvpd = await signInPath().readResult(choice, end)
    // Whoever has come back from his browser may go there again.
    if (!mvpd && isOutside) return false
    if (!mvpd) throw new Error(NOT_SIGNED_IN)
    await updateMvpd(mvpd)
    await askForNewToken()
    return true
  }

  /**
   * Asks what came of it, now that the pages have led to `end` or the user is back. After the
   * `last` check the flow closes whatever the outcome.
   */
  const check = async ({ end = '', isLast = false } = {}) => {
    if (isChecking.current) return
    isChecking.current = true
    const isOpen = ask()
    let isOver = isLast
    try {
      isOver = (await readResult(end)) || isLast
    } catch (error) {
      if (isOpen()) await startOver(error)
    }
    isChecking.current = false
    if (isOver && isOpen()) NavigationService.goBack(NAVIGATORS.MVPD)
  }

  const openBrowser = async () => {
    try {
      await openUrl(address ?? '')
      hasOpened.current = true
    } catch {
      // The next address is tried again, and the user has a button for it.
    }
  }

  const openFirst = useEffectEvent(() => {
    if (address && isOutside && !hasOpened.current) openBrowser()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new address may open the browser
  useEffect(() => openFirst(), [address])

  const comeBack = useEffectEvent(() => {
    if (isOutside) check()
  })
  const followLink = useEffectEvent((link: string) => {
    if (isOutside && readCallback(link, choice.providerData)) check({ end: link, isLast: true })
  })
  useEffect(() => onForegroundChange((isInFront) => isInFront && comeBack()), [])
  useEffect(() => onUrl((link) => followLink(link)), [])

  const finish = (end: string) => {
    setEnding(true)
    check({ end })
  }
  const tryAgain = () => setAttempt(attempt + 1)
  return { address, finish, isEnding, isOutside, openBrowser, tryAgain }
}
