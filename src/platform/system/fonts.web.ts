import type { FontSource } from 'expo-font'

type Faces = Readonly<Record<string, FontSource>>

/** The browser fetches a face that it has been told of when a text is first set in it. */
const declareFaces = (faces: Faces) =>
  // In a browser build a font's source is its address.
  Object.entries(faces).map(([family, source]) => {
    const face = new FontFace(family, `url(${JSON.stringify(source)})`, { display: 'swap' })
    document.fonts.add(face)
    return face
  })

export const loadFonts = async (faces: Faces): Promise<void> => {
  await Promise.all(declareFaces(faces).map((face) => face.load()))
}

export const loadFontsLater = async (faces: Faces): Promise<void> => {
  declareFaces(faces)
}

export const holdFonts = async (families: readonly string[]): Promise<void> => {
  await Promise.all(families.map((family) => document.fonts.load(`1em ${JSON.stringify(family)}`)))
}
