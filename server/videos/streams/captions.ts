import { PIECE_SECONDS } from './cutFilm'

interface Captions {
  readonly name: string
  /** What is said during each piece of a film. */
  readonly lines: readonly string[]
}

export const CAPTIONS: Readonly<Record<string, Captions>> = {
  en: {
    name: 'English',
    lines: [
      'Good evening from a full house.',
      'The kicker takes his three steps.',
      'It’s high, it’s long …',
      '… and it’s good!',
      '[The crowd sings]',
      'He does it once more from there.',
      'Nobody in the stands sits any longer.',
      'What a night for football!',
    ],
  },
  es: {
    name: 'Español',
    lines: [
      'Buenas noches desde un estadio lleno.',
      'El pateador da sus tres pasos.',
      'Va alto, va lejos…',
      '… ¡y es bueno!',
      '[El público canta]',
      'Lo repite desde el mismo lugar.',
      'Ya nadie está sentado en las gradas.',
      '¡Qué noche de fútbol!',
    ],
  },
}

/** Undefined for a language that there are none in. */
export const captionsIn = (language: string) =>
  Object.hasOwn(CAPTIONS, language) ? CAPTIONS[language] : undefined

/** A breath between two lines. */
const PAUSE = 0.2

const clockTime = (seconds: number) => {
  const parts = [seconds / 3600, (seconds / 60) % 60, seconds % 60]
  const [hours = '', minutes = '', rest = ''] = parts.map((part) =>
    String(Math.floor(part)).padStart(2, '0'),
  )
  const thousandths = String(Math.round((seconds % 1) * 1000)).padStart(3, '0')
  return `${hours}:${minutes}:${rest}.${thousandths}`
}

/** The file of a piece in which nothing is said. */
export const NO_CAPTIONS = 'WEBVTT\n'

/** The file of the line that belongs to a piece. */
export const writeCaptions = ({ lines }: Captions, index: number): string => {
  const start = index * PIECE_SECONDS
  const times = `${clockTime(start)} --> ${clockTime(start + PIECE_SECONDS - PAUSE)}`
  return `WEBVTT\n\n${times}\n${lines[index % lines.length]}\n`
}
