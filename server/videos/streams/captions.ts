import { PIECE_SECONDS } from './cutFilm'

interface Captions {
  readonly name: string
  /** One line for each piece of a film. */
  readonly lines: readonly string[]
}

export const CAPTIONS: Readonly<Record<string, Captions>> = {
  en: {
    name: 'English',
    lines: [
      'Good evening from a full house.',
      'The kicker takes three steps.',
      'It’s high, it’s long…',
      '… and it’s good!',
      '[The crowd sings]',
      'And another one from the same spot!',
      'Everyone in the stands is on their feet.',
      'What a night for football!',
    ],
  },
  es: {
    name: 'Español',
    lines: [
      'Buenas noches desde un estadio lleno.',
      'El pateador da tres pasos.',
      'Va alto, va lejos…',
      '… ¡y es bueno!',
      '[El público canta]',
      '¡Y otra vez desde el mismo lugar!',
      'Todos están de pie en las gradas.',
      '¡Qué noche de fútbol!',
    ],
  },
}

/** Undefined if there are no captions in the language. */
export const captionsIn = (language: string) =>
  Object.hasOwn(CAPTIONS, language) ? CAPTIONS[language] : undefined

/** Time without captions between two lines, in seconds. */
const PAUSE = 0.2

const clockTime = (seconds: number) => {
  const parts = [seconds / 3600, (seconds / 60) % 60, seconds % 60]
  const [hours = '', minutes = '', rest = ''] = parts.map((part) =>
    String(Math.floor(part)).padStart(2, '0'),
  )
  const thousandths = String(Math.round((seconds % 1) * 1000)).padStart(3, '0')
  return `${hours}:${minutes}:${rest}.${thousandths}`
}

/** The captions file of an ad, which has no captions. */
export const NO_CAPTIONS = 'WEBVTT\n'

/** Captions of a single piece. */
export const writeCaptions = ({ lines }: Captions, index: number): string => {
  const start = index * PIECE_SECONDS
  const times = `${clockTime(start)} --> ${clockTime(start + PIECE_SECONDS - PAUSE)}`
  return `WEBVTT\n\n${times}\n${lines[index % lines.length]}\n`
}
