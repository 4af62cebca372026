/*
 * Works out which legal documents an account still has to accept, and builds the preferences that
 * record the acceptance. Both directions use DOCUMENTS and idInForce, so the ids that are written
 * are the ids that are looked up later. Consent belongs to a document's id in the configuration:
 * when that id changes, earlier consent stops counting.
 */
import { CONFIG_KEYS } from '@/auth/configKeys'
import { isRecord } from '@/util/values'

export const GigyaLoginOperation = {
  SOCIALLOGIN: '/accounts.socialLogin',
  LOGIN: '/accounts.login',
} as const

type Bootstrap = Readonly<Record<string, unknown>> | null | undefined

/** The documents that need consent, with their keys in the configuration and the preferences. */
const DOCUMENTS = [
  { key: CONFIG_KEYS.CURRENT_PRIVACY_POLICY, kind: 'privacy' },
  { key: CONFIG_KEYS.CURRENT_TERMS, kind: 'terms' },
] as const

type Document = (typeof DOCUMENTS)[number]

const ALL_DOCUMENTS = DOCUMENTS.map(({ key }) => key)

const idInForce = (bootstrap: Bootstrap, { key }: Document) => String(bootstrap?.[key] ?? '')

/**
 * Only a record with the boolean true counts; the string 'true' doesn't.
 */
const isGranted = (consent: unknown) => isRecord(consent) && consent.isConsentGranted === true

interface ConsentQuestion {
  readonly bootstrap: Bootstrap
  readonly consentProps?: readonly Document['key'][]
}

export const getIsConsentRequired = ({
  bootstrap,
  consentProps = ALL_DOCUMENTS,
  gigyaData,
}: ConsentQuestion & {
  readonly gigyaData?: { readonly preferences?: Readonly<Record<string, unknown>> } | null
}) => {
  const preferences = gigyaData?.preferences
  // Accepts two shapes of preferences: nested, as in privacy: { privacy2: … }, and flat, as in
  // 'privacy.privacy2'. A grant in either one is enough.
  const isMissing = (document: Document) => {
    const id = idInForce(bootstrap, document)
    const ofKind = preferences?.[document.kind]
    const isNested = isRecord(ofKind) && isGranted(ofKind[id])
    return !isNested && !isGranted(preferences?.[`${document.kind}.${id}`])
  }
  // The result keeps the order of DOCUMENTS, whatever the order of consentProps. Without
  // preferences nothing is listed, whereas an empty preferences object lists every requested
  // document.
  const consentRequiredFor = DOCUMENTS.filter(
    (document) => preferences && consentProps.includes(document.key) && isMissing(document),
  ).map(({ key }) => key)
  return { isConsentRequired: consentRequiredFor.length > 0, consentRequiredFor }
}

/** The preferences that give consent to the current documents. */
export const getAccountPreferencesObject = ({
  bootstrap,
  consentProps = ALL_DOCUMENTS,
}: ConsentQuestion) =>
  Object.fromEntries(
    DOCUMENTS.filter(({ key }) => consentProps.includes(key)).map((document) => [
      document.kind,
      { [idInForce(bootstrap, document)]: { isConsentGranted: true } },
    ]),
  )

/** Whether a sign-in through a social network has just created the account. */
export const getIsSocialLoginConsentApplicable = (reply: {
  readonly operation?: string
  readonly registeredTimestamp?: unknown
}) => reply.operation === GigyaLoginOperation.SOCIALLOGIN && !reply.registeredTimestamp
