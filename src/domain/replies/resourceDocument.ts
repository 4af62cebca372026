import { type ReplyRecord, recordAt, recordsOf, valueAt } from '@/util/shapeRecord'

// Format of the version-3 backend's replies: {data, included}, both made of {type, id, attributes}.

/** The attributes of the included resources of one type, in the reply's order. */
export const includedOfType = (document: unknown, type: string): ReplyRecord[] =>
  recordsOf(valueAt(document, 'included'))
    .filter(([, resource]) => resource.type === type)
    .map(([, resource]) => recordAt(resource, 'attributes'))
