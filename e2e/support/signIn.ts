import type { Page } from 'playwright-core'
import { newProfile, openApp, type SizeName, type Storage } from './browser'
import { framedPage } from './framedPage'

export const ROBIN = { email: 'robin@league.test', password: 'touchdown' }

/** Fills in and submits the open sign-in page. */
export const fillSignIn = async (page: Page, { email, password } = ROBIN) => {
  const form = await framedPage(page)
  // The hidden form for a new account has the same fields.
  await form.getByLabel('Email').first().fill(email)
  await form.getByLabel('Password').first().fill(password)
  await form.getByRole('button', { name: 'Sign in' }).click()
}

/** Opens the sign-in page from home, fills it in and submits it. */
export const trySignIn = async (page: Page, user = ROBIN) => {
  await page.getByTestId('SIGN_IN_TEXT').click()
  await fillSignIn(page, user)
}

/** Waits until the browser has left the given place in its history, and gives the new place. */
const leavePlace = async (page: Page, place?: string) => {
  const newPlace = await page.waitForFunction((left) => {
    const current = window.navigation.currentEntry?.key
    return current === left ? undefined : current
  }, place)
  return newPlace.jsonValue()
}

/**
 * Signs in from home. Waits until the browser has left the sign-in page. It returns to home, or
 * goes on to a kept invitation.
 */
export const signIn = async (page: Page, user = ROBIN) => {
  const home = await leavePlace(page)
  await page.getByTestId('SIGN_IN_TEXT').click()
  const signInPlace = await leavePlace(page, home)
  await fillSignIn(page, user)
  await leavePlace(page, signInPlace)
}

export const leagueCards = (page: Page) => page.getByTestId('leagueCard')

export const HOME = '/'

/** Email → the browser's storage after the first sign-in, and the address of its local league. */
const signedIn = new Map<string, { readonly origin: string; readonly storage: string }>()

/** All local leagues have the same accounts, so a sign-in to one is valid for the others. */
const storedSignIn = (email: string, origin: string): Storage | undefined => {
  const stored = signedIn.get(email)
  return stored && JSON.parse(stored.storage.replaceAll(stored.origin, origin))
}

/**
 * Opens home, or the screen at the given address, with a user signed in. Later calls reuse the
 * stored sign-in, which is much faster.
 */
export const openSignedIn = async (origin: string, size: SizeName, path = HOME, user = ROBIN) => {
  const stored = storedSignIn(user.email, origin)
  const profile = await newProfile(size, stored)
  const { page, complaints } = await openApp(profile, origin, stored ? path : HOME)
  if (stored && path !== HOME) return { complaints, page, profile }

  const signInText = page.getByTestId('SIGN_IN_TEXT')
  await signInText.or(leagueCards(page)).first().waitFor()
  if (await signInText.isVisible()) {
    await signIn(page, user)
    await leagueCards(page).first().waitFor()
    const storage = JSON.stringify(await profile.storageState({ indexedDB: true }))
    signedIn.set(user.email, { origin, storage })
  }
  if (path !== HOME) await page.goto(`${origin}${path}`)
  return { complaints, page, profile }
}
