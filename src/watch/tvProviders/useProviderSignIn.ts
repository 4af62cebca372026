import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { SESSION_TIMEOUT_MS } from '@/auth/tvProviders'
import type { Mvpd } from '@/auth/userRecords'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { useStillWanted } from '@/loading/useStillWanted'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { onForegroundChange } from '@/platform/system/appState'
import { onUrl, openUrl } from '@/platform/system/links'
import { showDialog } from '@/platform/views/dialog'
import { readCallback } from './signInEnd'
import { type SignInChoice, signInPath } from './signInPaths'

type UpdateMvpd = (mvpd: Mvpd | null) => Promise<void>

const NOT_SIGNED_IN = 'We couldn’t sign you in with your TV provider. Please try again.'

/** Only a new token gives access to the provider's streams. */
const askForNewToken = async () => {
  try {
    await QORAPIConfig.getAuthToken()
  } catch (cause) {
    throw new Error('You’re signed in, but we couldn’t link your TV provider. Please try again.', {
      cause,
    })
  }
}

/**
 * The address of the provider's pages, renewed for each attempt and regularly after that. "" while
 * loading, `null` if it can't be loaded.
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt needs a new address
  useEffect(() => {
    renew()
    const renewal = setInterval(() => renew(), SESSION_TIMEOUT_MS)
    return () => clearInterval(renewal)
  }, [attempt])
  return address
}

/**
 * Signs the user in with a provider, on pages in the app or in a browser, and then closes the flow.
 */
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
    // The user may have left the browser too early, and can go back there.
    if (!mvpd && isOutside) return false
    if (!mvpd) throw new Error(NOT_SIGNED_IN)
    await updateMvpd(mvpd)
    await askForNewToken()
    return true
  }

  /**
   * Checks the result after the pages have reached `end` or the user has returned. With `isLast`
   * the flow closes in any case.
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
    } finally {
      isChecking.current = false
    }
    if (isOver && isOpen()) NavigationService.goBack(NAVIGATORS.MVPD)
  }

  const openBrowser = async () => {
    try {
      await openUrl(address ?? '')
      hasOpened.current = true
    } catch {
      // The app tries again with the next address, or when the user presses the button.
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
