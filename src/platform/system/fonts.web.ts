import { Asset } from 'expo-asset'
import { type FontSource, loadAsync } from 'expo-font'

type Faces = Readonly<Record<string, FontSource>>

export const loadFonts = (faces: Faces): Promise<void> => loadAsync({ ...faces })

const faceRule = ([family, source]: [string, FontSource]) => {
  const uri = typeof source === 'number' || typeof source === 'string' ? addressOf(source) : null
  return (
    uri &&
    `@font-face{font-family:${JSON.stringify(family)};src:url(${JSON.stringify(uri)});font-display:swap}`
  )
}

const addressOf = (source: number | string) =>
  typeof source === 'number' ? Asset.fromModule(source).uri : source

/** Only declares the faces: the browser fetches one when a text is first set in it. */
export const loadFontsLater = async (faces: Faces): Promise<void> => {
  const sheet = document.createElement('style')
  sheet.textContent = Object.entries(faces).map(faceRule).filter(Boolean).join('\n')
  document.head.append(sheet)
}
