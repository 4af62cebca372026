import { type FontSource, loadAsync } from 'expo-font'

type Faces = Readonly<Record<string, FontSource>>

/** Font files by the family names that styles use; resolves when texts can be set in them. */
export const loadFonts = (faces: Faces): Promise<void> => loadAsync({ ...faces })

/** Faces that the first view does without. */
export const loadFontsLater = (faces: Faces): Promise<void> => loadFonts(faces)

/** For texts that may have to be set without a connection. The app brings its fonts along. */
export const holdFonts = async (_families: readonly string[]): Promise<void> => undefined
