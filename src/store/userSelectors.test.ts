/*
 * Checks the selectors on small hand-made user states, without a store. The cases cover what
 * happens when records are missing, which source wins when the game and the account both know a
 * value, and how the end of a sign-in with a TV provider is compared with the clock.
 */
import type { AccountProfile } from '@/auth/userRecords'
import {
  getEmailAddress,
  getFavoriteTeam,
  getGigyaUID,
  getHashedEmail,
  getMVPD,
  getName,
  getUserId,
  hasAdminPrivileges,
  isImpersonatingUser,
  isLoggedIn,
  isWinner,
} from './userSelectors'
import type { UserState } from './userSlice'

/**
 * Only the status is set, so every selector meets its first optional level missing.
 */
const nobody: UserState = { status: 'start' }

/**
 * The cases below look for 'Robin' and 'own-account' from this profile; the empty texts just
 * complete the type.
 */
const qor: AccountProfile = {
  birthDay: '',
  birthMonth: '',
  birthYear: '',
  country: 'US',
  email: 'robin@league.test',
  favoriteTeam: null,
  firstName: 'Robin',
  gigyaUID: 'own-account',
  hashedEmail: '5e1f',
  lastName: '',
  showScores: true,
  signatureTimestamp: '',
  UIDSignature: '',
  zip: '',
}

test('every selector works when nobody is signed in', () => {
  const texts = [getEmailAddress, getFavoriteTeam, getGigyaUID, getHashedEmail, getName, getUserId]
  expect(texts.map((select) => select(nobody))).toEqual(texts.map(() => ''))
  const flags = [hasAdminPrivileges, isImpersonatingUser, isLoggedIn, isWinner]
  expect(flags.map((select) => select(nobody))).toEqual(flags.map(() => false))
  expect(getMVPD(nobody)).toBeNull()
})

// Only a missing name falls back to the account. An empty one is kept, which would break if the
// selector used `||` instead of `??`.
test.each([
  ['the one in the game', { name: 'Robin Reed' }, 'Robin Reed'],
  ['empty if the one in the game is empty', { name: '' }, ''],
  ['the account’s first name if the game has none', {}, 'Robin'],
])('a user’s name is %s', (_name, qorUser, name) => {
  expect(getName({ qor, vuzazad: { loginUser: { qorUser } } })).toBe(name)
})

test('an administrator acting as another user has that user’s id, but their own account id', () => {
  // This record has no `gigyaUID`, so that id comes from the account's profile, while '7' is the
  // id of the user being acted as.
  const vuzazad = { loginUser: { isImpersonatingUser: true, vuzazadUser: { userId: '7' } } }
  expect(getGigyaUID({ qor, vuzazad })).toBe('own-account')
  expect(getUserId({ qor, vuzazad })).toBe('7')
})

test.each([
  ['is valid until its end', 1000, true],
  ['is valid until its end, even if the end is stored as a text', '1000', true],
  ['isn’t valid after its end', -1000, false],
])('a sign-in with a TV provider %s', (_name, fromNow, isValid) => {
  // Worked out while the case runs, not in the table, so the second that is left can't pass before
  // the test begins. `Number` gives 1000 for both the number and the text.
  const end = Date.now() + Number(fromNow)
  // The type of the row's offset only decides how the end is stored.
  const expires = typeof fromNow === 'string' ? String(end) : end
  expect(getMVPD({ mvpd: { authentication: { expires } } }) !== null).toBe(isValid)
})
