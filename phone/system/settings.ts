import type { PhoneSettings } from '../messages'

// `support/Phone.ts` replaces PHONE by the settings when it builds this script.
declare const PHONE: PhoneSettings

export const { league, secrets, timeZones } = PHONE
