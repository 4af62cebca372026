import { processColor } from 'react-native'

/**
 * What the navigation's headers and cards ask of a colour. The build puts it in the place of the
 * package that they ask, which knows everything about colours and is fifty times as long.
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
