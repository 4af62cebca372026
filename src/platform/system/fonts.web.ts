import type { FontSource } from 'expo-font'

type Faces = Readonly<Record<string, FontSource>>

const declareFace = (family: string, source: FontSource): FontFace => {
  // In a browser build a font's source is its address.
  const face = new FontFace(family, `url(${JSON.stringify(source)})`, { display: 'swap' })
  document.fonts.add(face)
  // The browser never asks again for one that it couldn't get.
  const replace = () => {
    document.fonts.delete(face)
    declareFace(family, source)
  }
  face.loaded.catch(() => window.addEventListener('online', replace, { once: true }))
  return face
}

/** The browser fetches a face that it has been told of when a text is first set in it. */
const declareFaces = (faces: Faces) =>
  Object.entries(faces).map(([family, source]) => declareFace(family, source))

export const loadFonts = async (faces: Faces): Promise<void> => {
  // Browsers have six connections to a server, so the first requests go before the fonts.
  await new Promise((resolve) => setTimeout(resolve))
  await Promise.all(declareFaces(faces).map((face) => face.load()))
}

export const loadFontsLater = async (faces: Faces): Promise<void> => {
  declareFaces(faces)
}

export const holdFonts = async (families: readonly string[]): Promise<void> => {
  await Promise.all(families.map((family) => document.fonts.load(`1em ${JSON.stringify(family)}`)))
}
