import { StyleSheet, type TextStyle } from 'react-native'
import { whenIdle } from '../system/idle'

type Sheet = Record<string, TextStyle>

/** Number of style sheets to write per idle moment. */
const AT_ONCE = 20

const { create } = StyleSheet

/** Style sheets created before `writeStyles` is called; `undefined` after that. */
let unwritten: Sheet[] | undefined = []

/** Adds a fallback font. By default, browsers use one with serifs until a font has loaded. */
const withSpareTypeface = (style: TextStyle): TextStyle => {
  const { fontFamily } = style
  const isSpared = !fontFamily || fontFamily.includes(',')
  return isSpared ? style : { ...style, fontFamily: `${fontFamily},sans-serif` }
}

/** Writes each style when it is first used, or at once after `writeStyles`. */
const createLater = (styles: Sheet): Sheet => {
  const sheet: Sheet = {}
  for (const [name, style] of Object.entries(styles)) {
    const describe = (how: PropertyDescriptor) =>
      Object.defineProperty(sheet, name, { configurable: true, enumerable: true, ...how })
    const read = () => {
      const { [name]: value } = create({ [name]: withSpareTypeface(style) })
      describe({ value })
      return value
    }
    if (unwritten) describe({ get: read })
    else read()
  }
  unwritten?.push(sheet)
  return sheet
}

/**
 * React Native for the web writes all styles into the page when their module loads: thousands that
 * the first view doesn't need. This delays them until they are used, or until `writeStyles`.
 */
Object.assign(StyleSheet, { create: createLater })

export const writeStyles = async (): Promise<void> => {
  const sheets = unwritten ?? []
  unwritten = undefined
  while (sheets.length) {
    await whenIdle()
    for (const sheet of sheets.splice(0, AT_ONCE)) Object.values(sheet)
  }
}
