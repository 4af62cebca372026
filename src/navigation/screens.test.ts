import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { NAVIGATORS } from './navigators'
import { SCREENS } from './screens'
import type { ScreenRow } from './screenTable'

const SOURCE = join(__dirname, '..')

/** Files that name screens without opening them, and links from outside. */
const WITHOUT_BUTTONS =
  /\.test\.|^navigation\Wareas|^app\WdeepLinks|StackNavigator|ScreenOfRoute|rootHeaders|closeCardsByEscape/

/** Such as "SCREENS.WAIVERS", except where a screen closes itself or compares names. */
const NAMES = /(?<!goBack\(|== )\b(?:SCREENS|NAVIGATORS)\.\w+/g

test('each screen is named in code that could open it, unless its row has `onlyByAddress`', () => {
  const files = readdirSync(SOURCE, { encoding: 'utf8', recursive: true })
  const code = files
    .filter((file) => /\.tsx?$/.test(file) && !WITHOUT_BUTTONS.test(file))
    .map((file) => readFileSync(join(SOURCE, file), 'utf8'))
  const named = new Set(code.flatMap((text) => text.match(NAMES) ?? []))

  const rows = Object.entries<ScreenRow>(SCREENS).filter(([, row]) => row.in.length > 0)
  // Opening a flow opens its first screen.
  const opened = Object.entries(NAVIGATORS)
    .filter(([name]) => named.has(`NAVIGATORS.${name}`))
    .map(([, flow]) => rows.find(([, row]) => row.in.length === 1 && row.in[0] === flow)?.[0])
  const withoutButton = rows
    .map(([name]) => name)
    .filter((name) => !named.has(`SCREENS.${name}`) && !opened.includes(name))
  const onlyByAddress = rows.flatMap(([name, row]) => (row.onlyByAddress ? name : []))
  expect(withoutButton).toEqual(onlyByAddress)
})
