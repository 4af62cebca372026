import { copyFile, mkdir } from 'node:fs/promises'
import { join } from 'node:path'
import { type ConfigPlugin, withDangerousMod } from 'expo/config-plugins'
import { register } from 'tsx/cjs/api'

/** The app's table of font families, with the path of each font file. */
const readFonts = (projectRoot: string): Record<string, string> => {
  // The app's build makes an asset of each font that the table requires. Here it is the file's path.
  require.extensions['.ttf'] = (module, path) => {
    module.exports = path
  }
  const unregister = register()
  try {
    return require(join(projectRoot, 'src/components/theme/fontFaces')).FONT_FACES
  } finally {
    unregister()
  }
}

/** Puts the fonts into the package. Android looks for a file with the name of the font family. */
const withFonts: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    async (project) => {
      const { platformProjectRoot, projectRoot } = project.modRequest
      const folder = join(platformProjectRoot, 'app/src/main/assets/fonts')
      await mkdir(folder, { recursive: true })
      for (const [family, path] of Object.entries(readFonts(projectRoot))) {
        await copyFile(path, join(folder, `${family}.ttf`))
      }
      return project
    },
  ])

export default withFonts
