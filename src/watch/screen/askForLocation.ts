import { getCurrentLocation } from '@/auth/location'
import { getLocationPermissionGranted } from '@/config/preferences/actions'
import { requestLocationPermission } from '@/config/preferences/locationPermission'
import { PushNotifications } from '@/config/push/PushNotifications'
import { i18nService } from '@/i18n/i18nService'
import { NavigationService } from '@/navigation/NavigationService'
import { rememberPlace } from '@/navigation/rememberPlace'
import { NAVIGATORS } from '@/navigation/screens'
import { canAskForLocation } from '@/platform/system/locationPermission'
import { showDialog } from '@/platform/views/dialog'
import type { AppThunk } from '@/store/types'

const SEARCH_LIMIT = 5000

const leave = () => NavigationService.goBack(NAVIGATORS.WATCH)

/** Games are available by region, so the user can watch only with location access. */
export const askForLocation = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const isHere = rememberPlace()
  const isPermitted = () => getState().userPreferenceState.locationOptInStatus
  // The permission of an earlier visit may have ended.
  if (isPermitted()) await dispatch(getLocationPermissionGranted())
  if (!isPermitted()) {
    await requestLocationPermission()
      .then(() => getCurrentLocation({ timeout: SEARCH_LIMIT }))
      // A refusal is handled below. A missing location is looked up again for each new token.
      .catch(() => undefined)
    await dispatch(getLocationPermissionGranted())
  }
  if (isPermitted() || !isHere()) return
  if (!canAskForLocation()) {
    showDialog({
      title: i18nService.t('watchScreen.locationNeedsHttps'),
      buttons: [{ text: 'OK', style: 'cancel', onPress: leave }],
    })
    return
  }
  showDialog({
    title: i18nService.t('watchScreen.locationIsOff'),
    buttons: [
      { text: i18nService.t('watchScreen.cancel'), style: 'cancel', onPress: leave },
      {
        text: i18nService.t('watchScreen.goToSettings'),
        onPress: () => {
          PushNotifications.openSettings()
          leave()
        },
      },
    ],
  })
}
