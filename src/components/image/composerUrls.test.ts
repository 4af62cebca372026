/*
 * Checks with tables of cases how the original address of a picture is recovered from its various
 * forms, and which source is requested for it. Nothing is rendered: options go in, and addresses
 * or sources come out. A point counts as three pixels here, so 50 by 100 points are ordered as
 * `h_150` and `w_300`.
 */
import { PixelRatio } from 'react-native'
import { getOriginalUrl, getSource } from './composerUrls'

// Jest moves this call above the imports, which matters because `cdnDomain` is read as soon as
// `./composerUrls` loads.
jest.mock('@/config/environment/hosts', () => ({ cdnDomain: 'https://composer.test' }))
jest.spyOn(PixelRatio, 'getPixelSizeForLayoutSize').mockImplementation((points) => points * 3)

const PHOTO = 'https://photos.test/a.png'
const composed = 'https://composer.test/image/fetch'

// A foreign address with a query is encoded as a whole, since its `?` would otherwise start the
// query of the composer's address.
test.each([
  ['a plain address', PHOTO, PHOTO],
  ['an address with a query', `${PHOTO}?v=1`, encodeURIComponent(`${PHOTO}?v=1`)],
  ['a composed picture', `${composed}/q_60,w_10/${PHOTO}`, PHOTO],
  ['a layered composition', `${composed}/l_fetch:abc/${PHOTO}`, `${composed}/l_fetch:abc/${PHOTO}`],
  ['a composed picture with its address in the query', `${composed}/x?a=1&l=${PHOTO}`, PHOTO],
  ['a composed picture with another query', `${composed}/x?v=1`, `${composed}/x?v=1`],
  ['a data address', 'data:image/png;base64,AAAA', null],
  ['a path', '/a.png', null],
  ['a built-in picture', 7, null],
])('the original address of %s', (_name, url, original) => {
  expect(getOriginalUrl(url)).toBe(original)
})

/**
 * `getSource` has no defaults for `compression` and `cropMode`. Without a value the address would
 * contain `q_undefined`.
 */
const order = { compression: 60, cropMode: 'fill', height: 50, width: 100 }
/**
 * What `getSource` adds if the options name neither. Direct addresses and filled-in templates get
 * just a `uri`.
 */
const cached = { imageCache: 'immutable', imagePriority: 'normal' }

test.each([
  ['at its size', { ...order, source: PHOTO }, `${composed}/q_60,h_150,w_300,c_fill/${PHOTO}`],
  [
    'with one side known',
    { ...order, height: undefined, source: PHOTO },
    `${composed}/q_60,w_300,c_fill/${PHOTO}`,
  ],
  [
    'faded',
    { ...order, fade: { direction: 'vertical', value: 0.5, background: '#FFFFFF' }, source: PHOTO },
    `${composed}/q_60,h_150,w_300,c_fill/e_gradient_fade,y_0.5,b_rgb:FFFFFF/${PHOTO}`,
  ],
])('`getSource` requests a remote picture %s', (_name, options, uri) => {
  expect(getSource(options)).toEqual({ ...cached, uri })
})

test.each([
  ['waits for a size', { source: PHOTO }, null],
  ['can use an address unchanged', { source: PHOTO, useSourceDirectly: true }, { uri: PHOTO }],
  ['uses a built-in picture unchanged', { source: 7 }, 7],
  [
    'fills in a template of the content service',
    { ...order, source: 'https://content.test/{formatInstructions}/a' },
    { uri: 'https://content.test/f_png,q_60,h_150,w_300,c_fill/a' },
  ],
])('`getSource` %s', (_name, options, source) => {
  expect(getSource(options)).toEqual(source)
})
