import { SPANISH_CODE } from '@/config/constants/languages'
import { getOrdinalNumber } from '@/util/numbers'
import { i18nService } from './i18nService'

/** "3rd" in English. In Spanish "3.ª", which stands before feminine words such as "temporada". */
export const localOrdinal = (value: number) =>
  i18nService.language() === SPANISH_CODE ? `${value}.ª` : getOrdinalNumber(value)
