import { readFileSync } from 'node:fs'
import type { AxeResults } from 'axe-core'
import type { Frame, Page } from 'playwright-core'
import { becomes } from './waits'

/** The small build, since each page has to read it anew. */
const AXE = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8')

/** Names, roles, labels, the contrast between texts and their background, and scrolling by keys. */
const CHECKS = {
  runOnly: ['cat.name-role-value', 'cat.aria', 'cat.forms', 'cat.text-alternatives', 'cat.color'],
  rules: {
    'color-contrast-enhanced': { enabled: false },
    'scrollable-region-focusable': { enabled: true },
  },
  resultTypes: ['violations'],
  iframes: false,
}

const faultsIn = async (frame: Frame) => {
  await frame.evaluate(`if (!window.axe) { ${AXE} }`)
  const { violations } = await frame.evaluate<AxeResults>(
    `axe.run(document.body, ${JSON.stringify(CHECKS)})`,
  )
  return violations.flatMap(({ id, nodes }) =>
    nodes.map(({ any, html }) => `${id}: ${any[0]?.message ?? ''} ${html.slice(0, 200)}`),
  )
}

/** Accessibility errors of the page and its frames, except in hidden elements. */
export const accessibilityFaults = async (page: Page) =>
  (await Promise.all(page.frames().map(faultsIn))).flat()

/** Waits until the page has no accessibility errors, since animations can cause some. */
export const isAccessible = (page: Page) => becomes(page, () => accessibilityFaults(page), [])
