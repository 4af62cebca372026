import { i18nService } from '@/i18n/i18nService'
import { warnOnce } from './tellFailure'
import type { AppThunk } from './types'

/** Explains why a switch has changed back. */
export const tellNotSaved = (): AppThunk => (dispatch) => {
  dispatch(warnOnce({ message: i18nService.t('global.notSaved') }))
}
