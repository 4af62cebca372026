import { amount, orElse, text, textsOrNone } from '@/util/conversions'
import { always, recordAt, shapeRecord, valueAt } from '@/util/shapeRecord'
import type { AccountProfile } from './userRecords'

const PERSON = {
  birthDay: always(orElse(amount, '')),
  birthMonth: always(orElse(amount, '')),
  birthYear: always(orElse(amount, '')),
  country: always(orElse(text, '')),
  email: always(orElse(text, '')),
  firstName: always(orElse(text, '')),
  lastName: always(orElse(text, '')),
  zip: always(orElse(text, '')),
}

const SIGNATURE = {
  gigyaUID: always(orElse(text, ''), 'UID'),
  signatureTimestamp: always(orElse(amount, ''), 'signatureTimestamp'),
  UIDSignature: always(orElse(text, ''), 'UIDSignature'),
}

/** The account service's signature, which proves the user's identity to other services. */
export const signatureOf = (account: unknown) => shapeRecord(SIGNATURE, recordAt(account))

/** The profile that the app keeps after a sign-in. */
export const profileOf = async (signOn: unknown): Promise<AccountProfile> => {
  const { sha256 } = await import('@/platform/system/hashes')
  const person = shapeRecord(PERSON, recordAt(signOn, 'profile'))
  return {
    ...person,
    ...signatureOf(signOn),
    favoriteTeam: textsOrNone(valueAt(signOn, 'data', 'league', 'favoriteTeams'))[0] ?? null,
    hashedEmail: person.email && sha256(person.email),
    showScores: valueAt(signOn, 'data', 'display', 'showScores') !== false,
  }
}
