import { CodeGenerator, type ConfigPlugin, withProjectBuildGradle } from 'expo/config-plugins'

const quote = (text: string) => JSON.stringify(text).replaceAll('$', '\\$')

/**
 * Gradle reads `app.config.ts` again, without the environment variables that `prebuild` had. This
 * saves them in the project, so that the app and its manifest use the same server.
 */
const withBuildSettings: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, ({ modResults, ...project }) => {
    const settings = Object.entries<string>(project.extra?.settings ?? {})
    const { contents } = CodeGenerator.mergeContents({
      src: modResults.contents,
      newSrc: [
        'subprojects {',
        '  tasks.withType(Exec).configureEach {',
        "    if (name == 'createExpoConfig') {",
        ...settings.map(([name, value]) => `      environment(${quote(name)}, ${quote(value)})`),
        '    }',
        '  }',
        '}',
      ].join('\n'),
      tag: 'build-settings',
      anchor: /^allprojects/,
      offset: 0,
      comment: '//',
    })
    return { ...project, modResults: { ...modResults, contents } }
  })

export default withBuildSettings
