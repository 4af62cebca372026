import { type TextStorage, textStorage } from './storage'

/** Browsers offer a page no encrypted store. */
export const secureStorage: TextStorage = textStorage
