import { existsSync } from 'node:fs'
import { join } from 'node:path'
import { editScripts } from './editScripts.mjs'

const PICTURE = /"(\/assets\/[^"]+)\.png"/g

/**
 * Lets each screen load pictures of its own density. Expo's scripts name only those for old
 * monitors, although the build contains the sharper ones, too. `public/index.html` sets
 * `pictureDensity`.
 */
export const sharpenPictures = (folder) => {
  const isInAllDensities = (name) =>
    ['@2x', '@3x'].every((density) => existsSync(join(folder, `${name}${density}.png`)))
  editScripts(folder, (script) =>
    script.replace(PICTURE, (address, name) =>
      isInAllDensities(name) ? `"${name}"+pictureDensity+".png"` : address,
    ),
  )
}
