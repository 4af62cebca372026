import { XMLParser } from 'fast-xml-parser'

const parser = new XMLParser({
  attributeNamePrefix: '',
  ignoreAttributes: false,
  parseTagValue: false,
  removeNSPrefix: true,
})

/**
 * Each element becomes a record of its attributes and child elements; repeated ones become a list.
 * An element with only text becomes a string. If it has attributes too, the text is in `#text`.
 */
export const readXml = (document: string): unknown => parser.parse(document)

/** Makes a list of none, one or several elements. */
export const elementsOf = (found: unknown): readonly unknown[] => {
  if (found === undefined || found === '') return []
  return Array.isArray(found) ? found : [found]
}

/** The element's text, whether it has attributes or not. */
export const textIn = (element: unknown): string => {
  const text =
    typeof element === 'object' && element && '#text' in element ? element['#text'] : element
  return typeof text === 'string' ? text.trim() : ''
}
