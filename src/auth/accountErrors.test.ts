import {
  parseChangePasswordError,
  parseCreateAccountError,
  parseForgotPasswordError,
  parseLoginError,
  parseUpdateUserError,
} from './accountErrors'

const unknown = (code: string) => `Unknown error occurred. Please try again later. Code: ${code}`

const details = 'Email or birth date is not right'
const noBirthDay = [{ fieldName: 'profile.birthDay', customMessage: 'When?' }, { fieldName: 'x' }]

test.each([
  [
    'a new account with a wrong value',
    parseCreateAccountError,
    400006,
    { errorDetails: details },
    { email: details, birthday: details },
  ],
  [
    'a new account with missing fields',
    parseCreateAccountError,
    400009,
    { validationErrors: noBirthDay },
    { birthday: 'When?' },
  ],
  [
    'a new account without a network',
    parseCreateAccountError,
    500026,
    'Network request failed',
    { unknownError: unknown('500026') },
  ],
  [
    'a change to a taken name',
    parseUpdateUserError,
    '400003',
    {},
    { username: 'username already exists' },
  ],
  [
    'a forgotten password of an unknown account',
    parseForgotPasswordError,
    403047,
    { errorDetails: 'Who?' },
    { email: 'Who?' },
  ],
  [
    'a password change with a wrong old password',
    parseChangePasswordError,
    403042,
    {},
    { password: 'Password may be incorrect' },
  ],
  [
    'a password change that fails for an unknown reason',
    parseChangePasswordError,
    1,
    {},
    { newPassword: unknown('1') },
  ],
])('the form’s errors for %s', (_name, parse, code, message, errors) => {
  const text = typeof message === 'string' ? message : JSON.stringify(message)
  expect(parse({ code, message: text })).toEqual(errors)
})

test.each([
  [
    'for a known reason',
    403042,
    { email: 'Locked', password: 'Locked', knownError: true, loginError: '' },
  ],
  [
    'because of a blocked network',
    403120,
    { email: '', knownError: false, loginError: expect.stringContaining('Wi-Fi') },
  ],
  ['for any other reason', 1, { email: 'Invalid loginID or password', knownError: false }],
])('the form’s errors for a sign-in that fails %s', (_name, code, errors) => {
  const message = JSON.stringify({ errorDetails: 'Locked' })
  expect(parseLoginError({ code, message })).toMatchObject(errors)
})
