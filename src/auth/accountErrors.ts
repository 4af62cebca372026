import { parseJson } from '@/util/parseJson'
import { isRecord } from '@/util/values'

/** The error with which the methods of `accountSdk` reject. */
interface AccountError {
  readonly code: number | string
  /** Usually the service's reply as JSON; plain text if there was no readable reply. */
  readonly message: string
}

interface ValidationError {
  readonly fieldName?: string
  readonly message?: string
  readonly customMessage?: string
}

interface Details {
  readonly errorDetails?: string
  readonly validationErrors?: readonly ValidationError[]
}

/** Error texts by form field. Other keys, such as `unknownError`, are about the whole form. */
export type FieldErrors = Readonly<Record<string, boolean | string | undefined>>

type ErrorsByCode<Errors> = (code: string, details?: Details) => Errors

const unknownError = (code: string) =>
  `Unknown error occurred. Please try again later. Code: ${code}`

const detailsOf = (message: string): Details | undefined => {
  const details = parseJson(message)
  return isRecord(details) ? details : undefined
}

const parserOf =
  <Errors>(byCode: ErrorsByCode<Errors>) =>
  ({ code, message }: AccountError): Errors =>
    byCode(String(code), detailsOf(message))

const FIELDS: Readonly<Record<string, string>> = {
  email: 'email',
  'profile.birthDay': 'birthday',
  'profile.firstName': 'firstName',
  'profile.lastName': 'lastName',
  'profile.zip': 'zip',
  password: 'password',
}

export const parseValidationErrors = (errors: readonly ValidationError[]): FieldErrors =>
  Object.fromEntries(
    errors.flatMap(({ fieldName = '', message, customMessage }) => {
      const field = FIELDS[fieldName]
      return field ? [[field, message ?? customMessage]] : []
    }),
  )

const WIFI_ISSUE =
  'There appears to be an issue with accessing your account.  If you are on Wi-Fi, try logging in with it disabled.'

export const parseLoginErrorCodeByCode = (code: string, details?: Details) => {
  const isKnown = code === '403042' || code === '403043'
  const isBlocked = code === '403120'
  const text = isKnown ? details?.errorDetails : isBlocked ? '' : 'Invalid loginID or password'
  return {
    email: text,
    password: text,
    knownError: isKnown,
    errorCode: code,
    loginError: isBlocked ? WIFI_ISSUE : '',
  }
}

const fieldsNamedIn = (text = ''): FieldErrors => ({
  ...(/email/i.test(text) && { email: text }),
  ...(/birth/i.test(text) && { birthday: text }),
})

export const parseCreateAccountErrorByCode: ErrorsByCode<FieldErrors> = (code, details) => {
  if (code === '400006') return fieldsNamedIn(details?.errorDetails)
  if (code === '403044') {
    return { birthday: 'Sorry, we are not able to process your registration.' }
  }
  if (code === '400009' && details?.validationErrors) {
    return parseValidationErrors(details.validationErrors)
  }
  return { unknownError: unknownError(code) }
}

export const parseUpdateUserErrorByCode: ErrorsByCode<FieldErrors> = (code, details) => {
  if ((code === '400006' || code === '400009') && details?.validationErrors) {
    return parseValidationErrors(details.validationErrors)
  }
  if (code === '400003') return { username: details?.errorDetails || 'username already exists' }
  return { unknownError: unknownError(code) }
}

export const parseForgotPasswordErrorByCode: ErrorsByCode<FieldErrors> = (code, details) =>
  code === '403047'
    ? { email: details?.errorDetails || unknownError(code) }
    : { unknownError: unknownError(code) }

export const parseChangePasswordErrorByCode: ErrorsByCode<FieldErrors> = (code, details) => {
  if (code === '400006') return { newPassword: details?.errorDetails || unknownError(code) }
  if (code === '403042') return { password: 'Password may be incorrect' }
  return { newPassword: unknownError(code) }
}

export const parseLoginError = parserOf(parseLoginErrorCodeByCode)
export const parseCreateAccountError = parserOf(parseCreateAccountErrorByCode)
export const parseUpdateUserError = parserOf(parseUpdateUserErrorByCode)
export const parseForgotPasswordError = parserOf(parseForgotPasswordErrorByCode)
export const parseChangePasswordError = parserOf(parseChangePasswordErrorByCode)
