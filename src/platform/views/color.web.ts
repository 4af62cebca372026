import { processColor } from 'react-native'

/**
 * In the browser build, this replaces the navigation library's colour package, which is fifty times
 * as large. It only has the functions that the library uses.
 */
const Color = (name: string) => {
  const value = Number(processColor(name))
  const [opacity = 0, red = 0, green = 0, blue = 0] = [24, 16, 8, 0].map(
    (place) => (value >>> place) & 0xff,
  )
  return {
    alpha: (other?: number) =>
      other === undefined ? opacity / 0xff : `rgba(${red}, ${green}, ${blue}, ${other})`,
    isLight: () => red * 0.2126 + green * 0.7152 + blue * 0.0722 >= 128,
  }
}

export default Color
