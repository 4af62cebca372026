import { type FontSource, loadAsync } from 'expo-font'

type Faces = Readonly<Record<string, FontSource>>

/** Loads font files by their family names. */
export const loadFonts = (faces: Faces): Promise<void> => loadAsync({ ...faces })

/** For fonts that the first view doesn't need. */
export const loadFontsLater = (faces: Faces): Promise<void> => loadFonts(faces)

/** Loads fonts that may be needed offline. On Android all fonts are part of the app. */
export const holdFonts = async (_families: readonly string[]): Promise<void> => undefined
