/*
 * Checks that captions keep their look when styles are translated from one engine's vocabulary to
 * the other's, what replaces a choice without a counterpart, and when letters get an edge.
 */
import { getCaptionLook, translateStyles } from './captionLook'
import { DEFAULT_CAPTION_STYLES, DEFAULT_CAPTION_STYLES_THEO } from './captionStyles'

test('captions look the same in both engines', () => {
  const theo = {
    ...DEFAULT_CAPTION_STYLES_THEO,
    backgroundColor: '',
    edgeStyle: 'dropshadow',
    fontColor: '255, 0, 255',
    fontFamily: 'Georgia',
    fontSize: '150%',
    textOpacity: '0.50',
    windowColor: '0,0,255',
  }
  const look = getCaptionLook(theo)
  expect(look).toEqual({
    color: 'rgba(255, 0, 255, 0.5)',
    edge: 'dropshadow',
    font: 'Georgia',
    ground: 'rgba(0,0,0, 0)',
    isCapital: false,
    scale: 1.5,
    window: 'rgba(0,0,255, 1)',
  })
  const usual = translateStyles(theo, false)
  // The translation has to fill in every setting, including `capitalize`, which `TheoEngine`
  // doesn't have.
  expect(Object.keys(usual).toSorted()).toEqual(Object.keys(DEFAULT_CAPTION_STYLES).toSorted())
  // An invisible ground may change its colour in the translation; only its opacity of 0 has to
  // survive.
  expect(getCaptionLook(usual)).toMatchObject({ ...look, ground: expect.stringMatching(/ 0\)$/) })
  expect(getCaptionLook(translateStyles(usual, true))).toEqual(getCaptionLook(usual))
})

test.each([
  ['letters larger than `TheoEngine` allows', { fontSize: '12' }, { scale: 2 }],
  ['an option that no longer exists', { textColor: 'Color.MAUVE' }, { scale: 1 }],
])('%s: the closest option or the default is used', (_name, chosen, look) => {
  // "12" means 400%. The largest size of `TheoEngine` below that is 200%, hence a scale of 2. The
  // unknown colour becomes the default, white.
  const styles = translateStyles({ ...DEFAULT_CAPTION_STYLES, ...chosen }, true)
  expect(getCaptionLook(styles)).toMatchObject({ ...look, color: 'rgba(255,255,255, 1)' })
})

test('by default, only letters without a background get an edge', () => {
  // Here the highlight and the background both have an opacity of 0%. The defaults of `TheoEngine`
  // have an opaque black background, so their edge stays as chosen.
  expect(getCaptionLook(DEFAULT_CAPTION_STYLES).edge).toBe('uniform')
  expect(getCaptionLook(DEFAULT_CAPTION_STYLES_THEO).edge).toBe('none')
})
