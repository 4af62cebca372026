import { timeout } from '@/util/coordination'
import { signatureOf } from './accountProfile'
import { Gigya } from './Gigya'

/** In ms. Casting waits no longer than this for the signature. */
const PATIENCE = 2000

/** A new signature, by which another device can verify the user. It expires after some minutes. */
export const getFreshSignature = () => timeout(Gigya.getAccount().then(signatureOf), PATIENCE)
