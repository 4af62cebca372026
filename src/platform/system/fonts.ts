import { type FontSource, loadAsync } from 'expo-font'

type Faces = Readonly<Record<string, FontSource>>

/** Font files by the family names that styles use; resolves when texts can be set in them. */
export const loadFonts = (faces: Faces): Promise<void> => loadAsync({ ...faces })

/** Faces that the first view does without. */
export const loadFontsLater = (faces: Faces): Promise<void> => loadFonts(faces)
