import { createFields } from '../http/fields'
import { AccountError } from './AccountError'
import type { Accounts, NewAccount } from './accounts'

const LEAST_AGE = 13
const SHORTEST_PASSWORD = 8
const TOO_SHORT = `Use at least ${SHORTEST_PASSWORD} characters.`

const isLongEnough = (password: string) => password.length >= SHORTEST_PASSWORD

const hasName =
  (name: string) =>
  ({ profile }: NewAccount) =>
    createFields(profile).maybe(name)?.trim()

type Check = readonly [fieldName: string, isGood: (account: NewAccount) => unknown, message: string]

const CHECKS: readonly Check[] = [
  ['email', ({ email }) => /^\S+@\S+\.\S+$/.test(email), 'Enter a valid e-mail address.'],
  ['password', ({ password }) => isLongEnough(password), TOO_SHORT],
  ['profile.firstName', hasName('firstName'), 'Enter your first name.'],
  ['profile.lastName', hasName('lastName'), 'Enter your last name.'],
]

export const checkNewPassword = (password: string) => {
  if (!isLongEnough(password)) throw new AccountError('invalidValue', { errorDetails: TOO_SHORT })
}

const birthdayOf = (profile: NewAccount['profile'], age: number) => {
  const fields = createFields(profile)
  const number = (name: string) => Number(fields.maybe(name))
  return Date.UTC(number('birthYear') + age, number('birthMonth') - 1, number('birthDay'))
}

export const checkNewAccount = (account: NewAccount, accounts: Accounts) => {
  const validationErrors = CHECKS.filter(([, isGood]) => !isGood(account)).map(
    ([fieldName, , message]) => ({ fieldName, message }),
  )
  if (validationErrors.length > 0) throw new AccountError('invalidFields', { validationErrors })
  if (accounts.byEmail(account.email)) throw new AccountError('emailInUse')
  if (!(birthdayOf(account.profile, LEAST_AGE) <= Date.now())) throw new AccountError('tooYoung')
}
