import { WEEK_TYPES } from './gameConstants'

type Week = number | string

interface WeekName {
  readonly name: string
  readonly short?: string
  /** When the week's number follows the name. Default: never. */
  readonly numbered?: 'always' | 'fromSecond'
}

const REGULAR: WeekName = { name: 'Week', numbered: 'always' }

const WEEKS: Readonly<Record<string, WeekName>> = {
  [WEEK_TYPES.CONF]: { name: 'Conference Championships', short: 'Conf Champ' },
  [WEEK_TYPES.DIV]: { name: 'Divisional Round', short: 'Div Round' },
  [WEEK_TYPES.HOF]: { name: 'Hall of Fame Week', short: 'HoF' },
  [WEEK_TYPES.PRE]: { name: 'Preseason Week', numbered: 'always' },
  [WEEK_TYPES.PRO]: { name: 'Luminar' },
  [WEEK_TYPES.SB]: { name: 'Solstar' },
  [WEEK_TYPES.WC]: { name: 'Wild Card Round', numbered: 'fromSecond', short: 'Wild Card' },
}

const weekOf = (weekType: string) => WEEKS[weekType] ?? REGULAR

/** Name of a week of the real league, without its number. */
export const weekName = ({ weekType = '' }) => weekOf(weekType).name

interface Asked {
  readonly capitalize?: boolean
  readonly currentSeason?: Week
  readonly selectedSeason?: Week
  readonly useShortName?: boolean
  readonly week?: Week
  readonly weekType?: string
}

/** For example "Wild Card Round 2", with the season if it isn't the current one. */
export const weekTypeToFullName = (asked: Asked) => {
  const {
    capitalize,
    currentSeason,
    selectedSeason,
    useShortName,
    week = '',
    weekType = '',
  } = asked
  const { name, numbered, short = name } = weekOf(weekType)
  const isNumbered = numbered === 'always' || (numbered === 'fromSecond' && Number(week) > 1)
  const isOther = currentSeason && selectedSeason && currentSeason !== selectedSeason
  const text = [
    useShortName ? short : name,
    isNumbered && ` ${week}`,
    isOther && ` - ${selectedSeason}`,
  ]
    .filter(Boolean)
    .join('')
  return capitalize ? text.toUpperCase() : text
}
