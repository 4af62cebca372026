/*
 * Compares the built-in texts of both languages, flattened to pairs of a path and its
 * placeholders.
 */
import { TEXTS_EN } from './textsEn'
import { TEXTS_ES } from './textsEs'

/** Path of each text, with the names of its placeholders. */
const readTexts = (texts: object, path = ''): [path: string, names: string][] =>
  Object.entries(texts).flatMap(([key, value]: [string, unknown]): [string, string][] => {
    const at = `${path}.${key}`
    if (typeof value === 'object' && value) return readTexts(value, at)
    const text = String(value).trim()
    // Sorted, because word order may differ between languages: "{{b}} of {{a}}" gives
    // "{{a}},{{b}}".
    return [[at, text ? (text.match(/{{\w+}}/g) ?? []).sort().join() : 'empty']]
  })

test('Spanish has every English text, with the same placeholders', () => {
  const english = readTexts(TEXTS_EN)
  expect(readTexts(TEXTS_ES).sort()).toEqual(english.sort())
  // The lists are equal by now, so this rules out empty Spanish texts too.
  expect(english.filter(([, names]) => names === 'empty')).toEqual([])
})
