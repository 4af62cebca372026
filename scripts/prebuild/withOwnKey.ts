import { CodeGenerator, type ConfigPlugin, withAppBuildGradle } from 'expo/config-plugins'

/**
 * Signs releases with the user's own key. The project's template would sign them with a key that
 * everybody has, and Android would accept an update of the app from anyone.
 */
const withOwnKey: ConfigPlugin = (config) =>
  withAppBuildGradle(config, ({ modResults, ...project }) => {
    const { contents } = CodeGenerator.mergeContents({
      src: modResults.contents,
      newSrc: `def keystore = findProperty('razedodKeystore')
def password = findProperty('razedodPassword')
android {
    signingConfigs {
        release {
            storeFile = keystore ? file(keystore) : null
            storePassword = password
            keyAlias = 'razedod'
            keyPassword = password
        }
    }
    buildTypes {
        release {
            signingConfig = signingConfigs.release
        }
    }
}
gradle.taskGraph.whenReady { graph ->
    if (graph.hasTask(':app:preReleaseBuild') && !(keystore && password)) {
        throw new GradleException('A release is signed with your own key. README.md says how to make one, and where to name it.')
    }
}`,
      tag: 'own-key',
      anchor: /^dependencies/,
      offset: 0,
      comment: '//',
    })
    return { ...project, modResults: { ...modResults, contents } }
  })

export default withOwnKey
