import { type TextStorage, textStorage } from './storage'

/** Browsers have no encrypted storage. */
export const secureStorage: TextStorage = textStorage
