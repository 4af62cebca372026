import { CodeGenerator, type ConfigPlugin, withMainApplication } from 'expo/config-plugins'

/** Makes the orientation library stop its sensor while the app is in the background. */
const withRestingSensor: ConfigPlugin = (config) =>
  withMainApplication(config, ({ modResults, ...project }) => {
    const { contents } = CodeGenerator.mergeContents({
      src: modResults.contents,
      newSrc:
        '    registerActivityLifecycleCallbacks(org.wonday.orientation.OrientationActivityLifecycle.getInstance())',
      tag: 'resting-sensor',
      anchor: /super\.onCreate\(\)/,
      offset: 1,
      comment: '    //',
    })
    return { ...project, modResults: { ...modResults, contents } }
  })

export default withRestingSensor
