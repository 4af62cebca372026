import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins'

/** Hardware that Android would otherwise require, because of the app's permissions. */
const HARDWARE = ['camera', 'camera.autofocus', 'location', 'wifi']

/** Offers the app in the store for devices without this hardware, such as some tablets, too. */
const withOptionalHardware: ConfigPlugin = (config) =>
  withAndroidManifest(config, ({ modResults, ...project }) => {
    const features = HARDWARE.map((name) => ({
      $: { 'android:name': `android.hardware.${name}`, 'android:required': 'false' as const },
    }))
    const manifest = { ...modResults.manifest, 'uses-feature': features }
    return { ...project, modResults: { ...modResults, manifest } }
  })

export default withOptionalHardware
