import { CodeGenerator, type ConfigPlugin, withMainApplication } from 'expo/config-plugins'

/**
 * Makes the orientation library stop its sensor while the app is in the background. The library
 * counts resumed activities against stopped ones, but an activity under a permission question is
 * resumed again without having stopped. Here it counts started ones.
 */
const withRestingSensor: ConfigPlugin = (config) =>
  withMainApplication(config, ({ modResults, ...project }) => {
    const { contents } = CodeGenerator.mergeContents({
      src: modResults.contents,
      newSrc: `    val sensor = org.wonday.orientation.OrientationActivityLifecycle.getInstance()
    registerActivityLifecycleCallbacks(object : ActivityLifecycleCallbacks by sensor {
      override fun onActivityStarted(activity: android.app.Activity) = sensor.onActivityResumed(activity)
      override fun onActivityResumed(activity: android.app.Activity) = Unit
    })`,
      tag: 'resting-sensor',
      anchor: /super\.onCreate\(\)/,
      offset: 1,
      comment: '    //',
    })
    return { ...project, modResults: { ...modResults, contents } }
  })

export default withRestingSensor
