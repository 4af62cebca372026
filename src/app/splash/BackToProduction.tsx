/*
 * Shows a button that puts the developer settings back to production. It appears if the
 * environment or the clock was changed, which the store knows, or if maintenance was switched on,
 * which `FeatureService` knows. Pressing it resets the clock and the maintenance feature first,
 * and the environment last.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { COLORS } from '@/components/theme/colors'
import { AppEnvironments, appEnv } from '@/config/buildEnvironment'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_SERVER_MAINTENANCE } from '@/config/features/features'
import { askForRestart, changeEnvironment } from '@/screens/settings/developer/changeEnvironment'
import { updateTimeTravel } from '@/store/debugActions'
import type { AppThunk, RootState } from '@/store/types'

const PRODUCTION = 'production'

/** Resets the developer settings that can keep the app from starting. */
const backToProduction = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  dispatch(updateTimeTravel())
  await FeatureService.shared.clearValue(FEATURE_SERVER_MAINTENANCE)
  // If only the clock or the maintenance feature was changed, there is no environment to switch,
  // so the restart is asked for directly.
  if (getState().debugState.environment === PRODUCTION) askForRestart()
  else await dispatch(changeEnvironment(PRODUCTION))
}

const connector = connect(
  ({ debugState: { environment, timeTravel } }: RootState) => ({
    isElsewhere: environment !== PRODUCTION || Boolean(timeTravel),
  }),
  { backToProduction },
)

const WayBack = ({ backToProduction, isElsewhere }: ConnectedProps<typeof connector>) => {
  // Besides marking the button as busy, a change of this state draws the component again. That is
  // how a cleared maintenance feature is noticed, since it isn't among the connected properties:
  // with the environment and clock unchanged, `isElsewhere` is false throughout.
  const [isLeaving, setLeaving] = useState(false)
  if (!isElsewhere && !FeatureService.shared.isKeyEnabled(FEATURE_SERVER_MAINTENANCE)) return null

  const leave = async () => {
    setLeaving(true)
    await backToProduction()
    setLeaving(false)
  }
  return (
    <View style={styles.bar}>
      <Button loading={isLeaving} onPress={leave} semigray>
        Back to Production
      </Button>
    </View>
  )
}

/**
 * Connected apart from the exported component, so that a build for the store returns null before
 * anything here reads the settings.
 */
const ConnectedWayBack = connector(WayBack)

/** Lets developers reset their settings, whose screen can't be opened if the app doesn't start. */
export const BackToProduction = () =>
  appEnv() === AppEnvironments.Store ? null : <ConnectedWayBack />

const styles = StyleSheet.create({
  bar: { alignItems: 'center', backgroundColor: COLORS.CERULEAN, paddingVertical: 24 },
})
