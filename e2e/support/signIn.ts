import type { Page } from 'playwright-core'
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
  await form.getByLabel('E-mail').fill(email)
  await form.getByLabel('Password').fill(password)
  await form.getByRole('button', { name: 'Sign in' }).click()
}

/** Opens the sign-in page from home first. */
export const signIn = async (page: Page, user = ROBIN) => {
  await page.getByTestId('SIGN_IN_TEXT').click()
  await fillSignIn(page, user)
}

export const leagueCards = (page: Page) => page.getByTestId('leagueCard')
