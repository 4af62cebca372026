import { i18nService } from '@/i18n/i18nService'
import { textOrEmpty } from '@/util/conversions'
import { valueAt } from '@/util/shapeRecord'

/** What the league said of a failed load of its players. */
export const failureText = (error: unknown) => {
  const errors = valueAt(error, 'data', 'errors')
  const [first]: unknown[] = Array.isArray(errors) ? errors : []
  return textOrEmpty(valueAt(first, 'title')) || i18nService.t('velora.notLoaded.players')
}
