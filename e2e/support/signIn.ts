import type { Page } from 'playwright-core'
import { newProfile, openApp, type SizeName, type Storage } from './browser'
import { arrives } from './waits'

export const ROBIN = { email: 'robin@league.test', password: 'touchdown' }

/** The open sign-in page. */
export const signInPage = async (page: Page) => {
  await arrives(page.locator('iframe'))
  return page.frameLocator('iframe')
}

/** Fills in the open sign-in page, as a user does. */
export const fillSignIn = async (page: Page, { email, password } = ROBIN) => {
  const form = await signInPage(page)
  // The hidden form for a new account has the same fields.
  await form.getByLabel('Email').first().fill(email)
  await form.getByLabel('Password').first().fill(password)
  await form.getByRole('button', { name: 'Sign in' }).click()
}

/** Opens the sign-in page from home and fills it in. */
export const trySignIn = async (page: Page, user = ROBIN) => {
  await page.getByTestId('SIGN_IN_TEXT').click()
  await fillSignIn(page, user)
}

const placeInHistory = () => window.navigation.currentEntry?.key

/** Signs in from home, and waits until the page has closed and its history entry is gone. */
export const signIn = async (page: Page, user = ROBIN) => {
  const home = await page.evaluate(placeInHistory)
  await trySignIn(page, user)
  await page.waitForFunction((key) => window.navigation.currentEntry?.key === key, home)
}

export const leagueCards = (page: Page) => page.getByTestId('leagueCard')

/** League's address → the browser's storage after a sign-in. */
const signedIn = new Map<string, Storage>()

/** Opens home with Robin signed in. Later calls reuse the stored sign-in, which is twice as fast. */
export const openSignedIn = async (origin: string, size: SizeName) => {
  const profile = await newProfile(size, signedIn.get(origin))
  const { page, complaints } = await openApp(profile, origin)
  const signInText = page.getByTestId('SIGN_IN_TEXT')
  await signInText.or(leagueCards(page)).first().waitFor()
  if (await signInText.isVisible()) {
    await signIn(page)
    await leagueCards(page).first().waitFor()
    signedIn.set(origin, await profile.storageState({ indexedDB: true }))
  }
  return { complaints, page, profile }
}
