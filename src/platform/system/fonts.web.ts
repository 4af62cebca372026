import type { FontSource } from 'expo-font'

type Faces = Readonly<Record<string, FontSource>>

const declareFace = (family: string, source: FontSource): FontFace => {
  // In a browser build a font's source is its address.
  const face = new FontFace(family, `url(${JSON.stringify(source)})`, { display: 'swap' })
  document.fonts.add(face)
  // Browsers don't load a failed font again, so it is replaced by a new one.
  const replace = () => {
    document.fonts.delete(face)
    declareFace(family, source)
  }
  face.loaded.catch(() => window.addEventListener('online', replace, { once: true }))
  return face
}

/** Browsers load a declared font when a text first uses it. */
const declareFaces = (faces: Faces) =>
  Object.entries(faces).map(([family, source]) => declareFace(family, source))

export const loadFonts = async (faces: Faces): Promise<void> => {
  // Delayed, because browsers open few connections at once, and the app's first data is urgent.
  await new Promise((resolve) => setTimeout(resolve))
  await Promise.all(declareFaces(faces).map((face) => face.load()))
}

export const loadFontsLater = async (faces: Faces): Promise<void> => {
  declareFaces(faces)
}

export const holdFonts = async (families: readonly string[]): Promise<void> => {
  await Promise.all(families.map((family) => document.fonts.load(`1em ${JSON.stringify(family)}`)))
}
