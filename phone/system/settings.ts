import type { PhoneSettings } from '../messages'

// `phone/support/Phone.ts` replaces PHONE with the settings when it builds this script.
declare const PHONE: PhoneSettings

export const { league, secrets, timeZones } = PHONE
