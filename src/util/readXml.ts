import { XMLParser } from 'fast-xml-parser'

const parser = new XMLParser({
  attributeNamePrefix: '',
  ignoreAttributes: false,
  parseTagValue: false,
  removeNSPrefix: true,
})

/**
 * An element is a record of its attributes and elements, by their names; several of one name are a
 * list. One that holds only text is that text, and beside attributes its text is called "#text".
 */
export const readXml = (document: string): unknown => parser.parse(document)

/** The elements of one name, of which there may be one, several or none. */
export const elementsOf = (found: unknown): readonly unknown[] => {
  if (found === undefined || found === '') return []
  return Array.isArray(found) ? found : [found]
}

/** What an element says, with or without attributes. */
export const textIn = (element: unknown): string => {
  const text =
    typeof element === 'object' && element && '#text' in element ? element['#text'] : element
  return typeof text === 'string' ? text.trim() : ''
}
