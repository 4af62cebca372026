import type { Page } from 'playwright-core'

export const ROBIN = { email: 'robin@league.test', password: 'touchdown' }

export const signInPage = (page: Page) => page.frameLocator('iframe')

/** Opens the sign-in page from home and fills it in, as a user does. */
export const signIn = async (page: Page, { email, password } = ROBIN) => {
  await page.getByTestId('SIGN_IN_TEXT').click()
  const form = signInPage(page)
  await form.getByLabel('E-mail').fill(email)
  await form.getByLabel('Password').fill(password)
  await form.getByRole('button', { name: 'Sign in' }).click()
}

export const leagueCards = (page: Page) => page.getByTestId('leagueCard')
