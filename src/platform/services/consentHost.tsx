/*
 * Draws the consent banner or a dialog with a switch per category, whichever `consentSdk.view`
 * names, and nothing when it is null. The buttons don't change the screen themselves: they call
 * `consentSdk`, which sets the view, and the subscription in `ConsentHost` renders the result. The
 * banner also publishes its height through `bannerHeight`, so that elements at the bottom of the
 * window can make room. The dialog keeps its switches in local state until Save hands them all to
 * `consentSdk.decide`.
 */
import { useEffect, useState, useSyncExternalStore } from 'react'
import { Pressable, ScrollView, StyleSheet, Switch, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { TYPEFACES } from '../system/typefaces'
import { Gradient } from '../views/gradient'
import { Layer } from '../views/layer'
import { bannerHeight } from './consentBanner'
import { CONSENT_CATEGORIES } from './consentCategories'
import { consentSdk } from './consentSdk'

/**
 * Builds one entry per category, such as `{ C0002: false, C0003: false, … }` with the fallback
 * ids. `decide` replaces all earlier choices, so an id left out here would count as not given.
 */
const decideAll = (isGiven: boolean) =>
  consentSdk.decide(Object.fromEntries(CONSENT_CATEGORIES.map(({ id }) => [id, isGiven])))

/** Shows the consent banner and the choices. Mounted last, so that the banner is below the app. */
export const ConsentHost = () => {
  const view = useSyncExternalStore(consentSdk.subscribe, consentSdk.view)
  if (view === 'banner') return <Banner />
  return view === 'preferences' ? <PreferenceCenter /> : null
}

/** Below the app, so that it covers nothing and the user can answer later. */
const Banner = () => {
  // `bottom` is subtracted from the measured height, because that part only covers space the app
  // leaves free: a banner 200 points high with an inset of 34 reports 166. The effect's cleanup
  // sets the height back to 0 when the banner goes; otherwise other elements would keep making
  // room for it.
  const { bottom } = useSafeAreaInsets()
  useEffect(() => () => bannerHeight.set(0), [])
  return (
    <View
      aria-label="Your privacy"
      aria-live="polite"
      onLayout={({ nativeEvent }) => bannerHeight.set(nativeEvent.layout.height - bottom)}
      role="region"
      // The app leaves space for the phone's navigation bar. The banner covers that space.
      style={[styles.banner, { marginTop: -bottom, paddingBottom: bottom + 16 }]}
      testID="CONSENT_BANNER"
    >
      <Text role="heading" style={styles.title}>
        Your privacy
      </Text>
      <Text style={styles.text}>
        With your OK, partners send you notifications, measure app use and personalize your ads. You
        can change this anytime in Settings.
      </Text>
      <View style={styles.buttons}>
        <Button onPress={() => decideAll(false)} text="No, thanks" />
        <Button onPress={() => decideAll(true)} text="Yes to all" />
        <Button isQuiet onPress={consentSdk.showPreferenceCenter} text="Choose" />
      </View>
    </View>
  )
}

/**
 * Closing without Save discards the changed switches, since their state goes with the component
 * when the view changes.
 */
const PreferenceCenter = () => {
  const { bottom, top } = useSafeAreaInsets()
  // The initializer runs once per mount, so the switches start from the choices in `consentSdk`,
  // and all are off before the first decision. It fills in every category id, so Save also passes
  // on the switches that the user never touched.
  const [choices, setChoices] = useState<Readonly<Record<string, boolean>>>(() =>
    Object.fromEntries(CONSENT_CATEGORIES.map(({ id }) => [id, consentSdk.hasAgreedTo(id)])),
  )

  return (
    <Layer
      accessibilityLabel="Privacy settings"
      animationType="fade"
      onClose={consentSdk.close}
      transparent
    >
      <View style={[styles.backdrop, { paddingBottom: bottom + 16, paddingTop: top + 16 }]}>
        <View
          aria-label="Privacy settings"
          aria-modal
          role="dialog"
          style={styles.dialog}
          testID="PREFERENCE_CENTER"
        >
          <View style={styles.list}>
            <ScrollView contentContainerStyle={styles.choices}>
              <Text role="heading" style={styles.title}>
                Privacy settings
              </Text>
              <Text style={styles.text}>You decide what’s on. You can change this anytime.</Text>
              {CONSENT_CATEGORIES.map(({ explanation, id, title }) => (
                <View key={id} style={styles.choice}>
                  <View style={styles.words}>
                    <Text style={styles.name}>{title}</Text>
                    <Text style={styles.text}>{explanation}</Text>
                  </View>
                  <Switch
                    {...KNOB}
                    accessibilityHint={explanation}
                    accessibilityLabel={title}
                    onValueChange={(isGiven) => setChoices({ ...choices, [id]: isGiven })}
                    trackColor={{ false: OFF, true: INK }}
                    value={choices[id] ?? false}
                  />
                </View>
              ))}
            </ScrollView>
            <Gradient colors={FADE} pointerEvents="none" style={styles.fade} to="bottom" />
          </View>
          <View style={styles.buttons}>
            <Button isQuiet onPress={consentSdk.close} text="Cancel" />
            <Button onPress={() => consentSdk.decide(choices)} text="Save" />
          </View>
        </View>
      </View>
    </Layer>
  )
}

interface ButtonProps {
  readonly isQuiet?: boolean
  readonly onPress: () => void
  readonly text: string
}

/**
 * React Native ignores `false` in a style list, so a quiet button has no frame but still gets the
 * pressed background.
 */
const Button = ({ isQuiet = false, onPress, text }: ButtonProps) => (
  <Pressable
    onPress={onPress}
    role="button"
    style={({ pressed }) => [styles.button, !isQuiet && styles.framed, pressed && styles.pressed]}
  >
    <Text style={styles.buttonText}>{text}</Text>
  </Pressable>
)

/**
 * These colours must stay above `styles`, which reads them while the module loads. The components
 * can stand before them, as they read them only when rendering.
 */
const INK = '#011A36'
const OFF = '#757575'
const LINE = '#DAE1E9'
/** A fade at the end of the list, which shows that it continues. */
const FADE = ['rgba(255, 255, 255, 0)', 'white'] as const

// In browsers, a switch has one colour for its knob when on and one when off.
const KNOB = { activeThumbColor: 'white', thumbColor: 'white' }

/**
 * `flexShrink` on both `dialog` and `list` lets the choices give up height on a small screen and
 * scroll, while the buttons below stay visible. The height of `fade` and the bottom padding of
 * `choices` are both 32 and should change together, or the last choice can't scroll clear of the
 * fade.
 */
const styles = StyleSheet.create({
  banner: {
    alignSelf: 'stretch',
    backgroundColor: 'white',
    borderColor: LINE,
    borderTopWidth: 1,
    gap: 8,
    paddingHorizontal: 16,
    paddingTop: 16,
  },
  title: { color: INK, fontFamily: TYPEFACES.bold, fontSize: 18, lineHeight: 24 },
  text: { color: INK, fontFamily: TYPEFACES.regular, fontSize: 14, lineHeight: 20 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, justifyContent: 'flex-end' },
  button: { borderRadius: 22, justifyContent: 'center', minHeight: 44, paddingHorizontal: 16 },
  framed: { borderColor: INK, borderWidth: 1 },
  pressed: { backgroundColor: LINE },
  buttonText: { color: INK, fontFamily: TYPEFACES.semiBold, fontSize: 15 },
  backdrop: {
    alignItems: 'center',
    backgroundColor: 'rgba(1, 26, 54, 0.5)',
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 16,
  },
  dialog: {
    backgroundColor: 'white',
    borderRadius: 16,
    flexShrink: 1,
    maxWidth: 520,
    padding: 16,
    width: '100%',
  },
  list: { flexShrink: 1 },
  fade: { bottom: 0, height: 32, left: 0, position: 'absolute', right: 0 },
  // Space for the fade below the last choice.
  choices: { gap: 16, paddingBottom: 32 },
  choice: { alignItems: 'center', flexDirection: 'row', gap: 16 },
  words: { flex: 1 },
  name: { color: INK, fontFamily: TYPEFACES.semiBold, fontSize: 16, lineHeight: 24 },
})
