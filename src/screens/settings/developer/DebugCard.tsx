/*
 * Draws the list of developer tools and connects it to the Redux store. The debug settings and the
 * country arrive as props, together with the actions that change them, so the card keeps no copy:
 * a choice goes to the store and comes back as a new prop. The identifiers take another path: a
 * hook reads them into local state, and a dialog shows one on request. Other rows open a screen of
 * their own or clear what is stored.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { Dropdown } from '@/components/dropdown/Dropdown'
import { ABTestService } from '@/config/abtests/ABTestService'
import { COUNTRY_CODES } from '@/config/bootstrap/countries'
import { setCountry } from '@/config/bootstrap/getBootstrap'
import { getCountry } from '@/config/bootstrap/selectors'
import type { EnvironmentName } from '@/config/environment/environmentConfig'
import type { PlainRoute } from '@/navigation/jumps'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { syncStorage } from '@/platform/storage/storage'
import { updateTimeTravel, updateVideoAds } from '@/store/debugActions'
import type { RootState } from '@/store/types'
import { ControlRow } from '../ControlRow'
import { SettingsCard } from '../SettingsCard'
import { SettingsRow } from '../SettingsRow'
import { SwitchRow } from '../SwitchRow'
import { ActionRow } from './ActionRow'
import { changeEnvironment } from './changeEnvironment'
import { showIdentifier, useIdentifiers } from './identifiers'
import { TimeTravelRows } from './TimeTravelRows'

/**
 * Each pair holds the label to show and the name handed to `changeEnvironment`, so choosing
 * "Staging" passes `staging`.
 */
const ENVIRONMENTS: readonly (readonly [string, EnvironmentName])[] = [
  ['Production', 'production'],
  ['Staging', 'staging'],
  ['ZQEnv01', 'zqenv01'],
  ['Dev', 'dev'],
  ['QA', 'qa'],
  ['Product', 'product'],
  ['DirecTV', 'directv'],
  ['YoutubeTV', 'youtubetv'],
  ['Localhost', 'localhost'],
]

/**
 * With a third country in the store, the dropdown selects the United States, while the store keeps
 * its own value until a choice is made.
 */
const COUNTRIES = [
  ['United States', COUNTRY_CODES.US],
  ['Great Britain', COUNTRY_CODES.GB],
] as const

/**
 * The value doubles as the React key, so it must not occur twice within one list.
 */
const optionsOf = (choices: readonly (readonly [string, string])[]) =>
  choices.map(([label, value]) => <Dropdown.Option key={value} label={label} value={value} />)

/**
 * `hasVideoAds` falls back to `false`, so the switch has a definite value before anyone has used
 * it. `changeEnvironment` is a thunk that may stop early; the dropdown then stays on the old
 * environment, because its selection comes from `debugState`.
 */
const connector = connect(
  ({ configState, debugState: { environment, hasVideoAds = false, timeTravel } }: RootState) => ({
    country: getCountry(configState),
    environment,
    hasVideoAds,
    timeTravel,
  }),
  { changeEnvironment, setCountry, updateTimeTravel, updateVideoAds },
)

/**
 * Returns a handler instead of navigating itself, so it can be called while the card renders.
 */
const open = (screen: { readonly KEY: PlainRoute }) => () => debouncedNavigate(screen.KEY)

/** The A/B tests keep their current variants until the next start. */
const resetLocalStorage = () => {
  // `clear` takes no key, so it isn't limited to what these tools have stored.
  syncStorage.clear()
  ABTestService.shared.setOverrides({})
}

/** Tools for developers and QOR's staff. The card is hidden in builds for the store. */
export const BaseDebugCard = (props: ConnectedProps<typeof connector>) => {
  // These have no value until the reads finish. A row pressed before then opens a dialog without
  // one, and its Copy button does nothing.
  const { deviceId, oneSignalUserId, qorToken } = useIdentifiers()
  return (
    <SettingsCard title="Debug">
      <SettingsRow onPress={open(SCREENS.AB_TESTS)} title="A/B Tests" />
      <ActionRow
        accessibilityLabel="Device Id"
        action="Show"
        onPress={() => showIdentifier({ title: 'Device Id', value: deviceId })}
        title="Device Id"
      />
      <ControlRow isHalf title="Environment">
        <Dropdown
          accessibilityLabel="Environment dropdown"
          onValueChange={props.changeEnvironment}
          selectedValue={props.environment}
          testID="ENVIRONMENT_DROPDOWN"
        >
          {optionsOf(ENVIRONMENTS)}
        </Dropdown>
      </ControlRow>
      <SettingsRow onPress={open(SCREENS.FEATURE_FLAGS)} title="Feature Flags" />
      <SettingsRow onPress={open(SCREENS.IMPERSONATE_USER)} title="Impersonate User" />
      <ActionRow
        accessibilityLabel="Reset Local Storage"
        action="Reset"
        onPress={resetLocalStorage}
        title="Local Storage"
      />
      <ActionRow
        accessibilityLabel="QOR Token"
        action="Show"
        onPress={() => showIdentifier({ isSecret: true, title: 'QOR Token', value: qorToken })}
        title="QOR Token"
      />
      <ActionRow
        accessibilityLabel="OneSignal User Id"
        action="Show"
        onPress={() => showIdentifier({ title: 'OneSignal UserId', value: oneSignalUserId })}
        title="OneSignal UserId"
      />
      <ControlRow isHalf title="Country">
        <Dropdown
          accessibilityLabel="Country dropdown"
          onValueChange={props.setCountry}
          selectedValue={props.country === COUNTRY_CODES.GB ? COUNTRY_CODES.GB : COUNTRY_CODES.US}
        >
          {optionsOf(COUNTRIES)}
        </Dropdown>
      </ControlRow>
      <SwitchRow
        accessibilityLabel="Video ads toggle"
        onValueChange={props.updateVideoAds}
        title="Video Ads"
        value={props.hasVideoAds}
      />
      <TimeTravelRows timeTravel={props.timeTravel} updateTimeTravel={props.updateTimeTravel} />
    </SettingsCard>
  )
}

export const DebugCard = connector(BaseDebugCard)
