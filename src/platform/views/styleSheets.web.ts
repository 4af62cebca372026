import { StyleSheet, type TextStyle } from 'react-native'
import { whenIdle } from '../system/idle'

type Sheet = Record<string, TextStyle>

/** Written in one go, while the device is idle. */
const AT_ONCE = 20

const { create } = StyleSheet

/** Those made before the first view; none are held once there was time to write them. */
let unwritten: Sheet[] | undefined = []

/** Until a typeface has come, and for letters that it lacks, a browser would take one with serifs. */
const withSpareTypeface = (style: TextStyle): TextStyle => {
  const { fontFamily } = style
  const isSpared = !fontFamily || fontFamily.includes(',')
  return isSpared ? style : { ...style, fontFamily: `${fontFamily},sans-serif` }
}

/** Each style is written when it's first read. */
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
 * The toolkit writes every style into the page as soon as its module is read: some thousands that
 * the first view does without. They wait until `writeStyles`, so that no later screen has to.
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
