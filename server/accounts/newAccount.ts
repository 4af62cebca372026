/*
 * Checks the fields of a new account before it is made, and names and passwords on their own for
 * other callers. Each check pairs a field's path with a test and a message, and one shared
 * function runs a list of them. Failures are thrown as an `AccountError`, so a check that returns
 * has passed.
 */
import { createFields } from '../http/fields'
import { AccountError } from './AccountError'
import type { Accounts, NewAccount } from './accounts'

const LEAST_AGE = 13
const SHORTEST_PASSWORD = 8
const TOO_SHORT = `Use at least ${SHORTEST_PASSWORD} characters.`

const isLongEnough = (password: string) => password.length >= SHORTEST_PASSWORD

type Named = Pick<NewAccount, 'profile'>

const hasName =
  (name: string) =>
  ({ profile }: Named) =>
    createFields(profile).maybe(name)?.trim()

type Check<Checked> = readonly [
  fieldName: string,
  isGood: (account: Checked) => unknown,
  message: string,
]

const NAME_CHECKS: readonly Check<Named>[] = [
  ['profile.firstName', hasName('firstName'), 'Enter your first name.'],
  ['profile.lastName', hasName('lastName'), 'Enter your last name.'],
]

const CHECKS: readonly Check<NewAccount>[] = [
  ['email', ({ email }) => /^\S+@\S+\.\S+$/.test(email), 'Enter a valid email address.'],
  ['password', ({ password }) => isLongEnough(password), TOO_SHORT],
  ...NAME_CHECKS,
]

/**
 * Runs every check before it throws, so one refusal names all wrong fields, in the order of
 * `checks`.
 */
const checkFields = <Checked>(account: Checked, checks: readonly Check<Checked>[]) => {
  const validationErrors = checks
    .filter(([, isGood]) => !isGood(account))
    .map(([fieldName, , message]) => ({ fieldName, message }))
  if (validationErrors.length > 0) throw new AccountError('invalidFields', { validationErrors })
}

export const checkNames = (profile: Named['profile']) => checkFields({ profile }, NAME_CHECKS)

export const checkNewPassword = (password: string) => {
  if (!isLongEnough(password)) throw new AccountError('invalidValue', { errorDetails: TOO_SHORT })
}

/**
 * The UTC start of the day on which the person turns `age`. `Date.UTC` counts months from 0 and
 * rolls over: born on 29 February 2012, a user turns 13 on 1 March 2025.
 */
const birthdayOf = (profile: NewAccount['profile'], age: number) => {
  const fields = createFields(profile)
  const number = (name: string) => Number(fields.maybe(name))
  return Date.UTC(number('birthYear') + age, number('birthMonth') - 1, number('birthDay'))
}

export const checkNewAccount = (account: NewAccount, accounts: Accounts) => {
  checkFields(account, CHECKS)
  if (accounts.byEmail(account.email)) throw new AccountError('emailInUse')
  // Written as a negated `<=` because a birthday that isn't a number gives NaN, which must be
  // refused as well.
  if (!(birthdayOf(account.profile, LEAST_AGE) <= Date.now())) throw new AccountError('tooYoung')
}
