/*
 * Checks the shape that XML takes as records, lists and strings. An ampersand is written plainly
 * inside CDATA and as an entity elsewhere, and both must read as "&".
 */
import { elementsOf, readXml, textIn } from './readXml'

test('single and repeated elements are read, without their namespace prefix', () => {
  const document = readXml(`<?xml version="1.0"?>
    <ads:List xmlns:ads="ads">
      <ads:Break at="0:10"><Address id="1"><![CDATA[ https://ads.test/?a=1&b=2 ]]></Address></ads:Break>
      <ads:Break at="end"><Address>https://ads.test/?a=3&amp;b=4</Address></ads:Break>
    </ads:List>`)
  expect(document).toMatchObject({
    List: { Break: [{ at: '0:10' }, { Address: 'https://ads.test/?a=3&b=4', at: 'end' }] },
  })
  // The address has an attribute, so its text is in `#text`. The spaces inside CDATA are kept
  // there until `textIn` trims them.
  const address = { '#text': ' https://ads.test/?a=1&b=2 ', id: '1' }
  expect(document).toMatchObject({ List: { Break: [{ Address: address }, {}] } })
  expect(textIn(address)).toBe('https://ads.test/?a=1&b=2')
  expect([elementsOf(''), elementsOf('one'), elementsOf(['one', 'two'])]).toEqual([
    [],
    ['one'],
    ['one', 'two'],
  ])
})
