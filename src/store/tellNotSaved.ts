import { i18nService } from '@/i18n/i18nService'
import { showAlert } from './flowSlice'
import type { AppThunk } from './types'

/** Explains why a switch has changed back. */
export const tellNotSaved = (): AppThunk => (dispatch) => {
  dispatch(showAlert({ message: i18nService.t('global.notSaved'), type: 'warning' }))
}
