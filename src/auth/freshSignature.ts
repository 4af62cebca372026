import { signatureOf } from './accountProfile'
import { Gigya } from './Gigya'

/** A new signature, by which another device can verify the user. It expires after some minutes. */
export const getFreshSignature = async () => signatureOf(await Gigya.getAccount())
