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
  const isIn = (density, name) => existsSync(join(folder, `${name}${density}.png`))
  const sharpen = (address, name) => {
    if (!isIn('@2x', name)) return address
    // Large pictures have no third file.
    const density = isIn('@3x', name) ? 'pictureDensity' : '(pictureDensity&&"@2x")'
    return `"${name}"+${density}+".png"`
  }
  editScripts(folder, (script) => script.replace(PICTURE, sharpen))
}
