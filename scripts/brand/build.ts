// Renders the app's pictures from their drawings: npx tsx scripts/brand/build.ts
import path from 'node:path'
import { pathToFileURL } from 'node:url'
import type { Browser } from 'playwright-core'
import { openBrowser } from '../openBrowser'
import { PICTURES, type Picture } from './pictures'

const ROOT = path.join(__dirname, '../..')
const ASSETS = path.join(ROOT, 'assets')
const OUTLINES = path.join(ROOT, 'node_modules/@mdi/svg/svg')

/**
 * The prefix picks the folder and is then dropped: "mdi/bell" becomes bell.svg among the icon
 * package's files.
 */
const drawingFile = (drawing: string) =>
  drawing.startsWith('mdi/')
    ? path.join(OUTLINES, `${path.basename(drawing)}.svg`)
    : path.join(ASSETS, 'brand', `${drawing}.svg`)

const look = ({ background, color, fill = 1 }: Picture) => {
  // Half of the unfilled part goes on each side: a fill of 0.8 gives 10vmin, leaving 80% of the
  // shorter side. The border-box sizing below keeps this padding inside the picture.
  const margin = `${50 * (1 - fill)}vmin`
  return `
    svg { box-sizing: border-box; height: 100vh; padding: ${margin}; width: 100vw }
    ${background ? `svg { background: ${background} }` : ''}
    ${color ? `path { fill: ${color} }` : ''}`
}

const render = async (browser: Browser, picture: Picture, scale: number) => {
  const { file, drawing, width, height } = picture
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: scale })
  // Opens the drawing's own file, so that relative links to fonts and other drawings work.
  await page.goto(pathToFileURL(drawingFile(drawing)).href)
  await page.evaluate(async (css) => {
    // The page is an SVG document, where a style element takes effect only if created in the SVG
    // namespace.
    const style = document.createElementNS('http://www.w3.org/2000/svg', 'style')
    style.textContent = css
    document.documentElement.append(style)
    // Without this wait, the screenshot could show text before its font has loaded.
    await document.fonts.ready
  }, look(picture))
  const name = scale === 1 ? file : `${file}@${scale}x`
  // Areas that nothing paints stay transparent instead of white.
  await page.screenshot({ path: path.join(ASSETS, `${name}.png`), omitBackground: true })
  await page.close()
}

const build = async () => {
  const browser = await openBrowser()
  for (const picture of PICTURES) {
    for (const scale of picture.scales) await render(browser, picture, scale)
  }
  await browser.close()
  console.log(`${PICTURES.length} pictures`)
}

build()
