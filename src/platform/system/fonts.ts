import type { FontSource } from 'expo-font'

type Faces = Readonly<Record<string, FontSource>>

// The fonts are in the app's package (scripts/prebuild/withFonts.ts), and Android finds each one when
// a text first uses it. Only browsers have to load them.

/** Loads font files by their family names. */
export const loadFonts = async (_faces: Faces): Promise<void> => undefined

/** For fonts that the first view doesn't need. */
export const loadFontsLater = async (_faces: Faces): Promise<void> => undefined

/** Loads fonts that may be needed offline. */
export const holdFonts = async (_families: readonly string[]): Promise<void> => undefined
