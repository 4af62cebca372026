/*
 * Builds sample JSON from the row strings of the gateway's records and checks the clients with it
 * in two ways. Records are decoded and encoded back, and have to equal the original. Operations
 * are called with a fake fetch, and their URL and decoded reply are compared. The cases come from
 * the exported models and classes, so a newly exported record or operation with a row is covered
 * without a change here.
 */
import { API_PATH as CONTENT } from '@/api/gateway/content/apiPath'
import { content } from '@/api/gateway/content/models'
import { API_PATH as FOOTBALL } from '@/api/gateway/football/apiPath'
import { API_PATH as LIVE } from '@/api/gateway/live/apiPath'
import { live } from '@/api/gateway/live/models'
import type { OperationRow } from '@/api/gateway/operationTypes'
import { Configuration } from '@/api/gateway/runtime'
import * as contentApis from './content/apis'
import * as footballApis from './football/apis'
import { football } from './football/models'
import * as liveApis from './live/apis'

// Checks all records and requests of the gateway with sample replies.

type Model = Readonly<Record<string, unknown>>

const MODELS = new Map<string, Model>([
  [CONTENT, content],
  [FOOTBALL, football],
  [LIVE, live],
])

const call = (model: Model | undefined, name: string, value: unknown): unknown => {
  const codec = model?.[name]
  if (typeof codec === 'function') return codec(value)
  throw new Error(`There is no ${name}`)
}

/**
 * Codecs of records carry their definition as row. Functions without one give undefined, which
 * keeps them out of the record test.
 */
const rowOf = (codec: unknown) =>
  typeof codec === 'function' && 'row' in codec ? String(codec.row) : undefined

const VALUES: Model = { day: '2024-09-05', time: '2024-09-06T00:20:00.000Z' }

/**
 * Turns a record's row into a sample value. A row marked = stands for its first listed word, and
 * one marked : for a sample of its first listed record with type added. In other rows each word
 * becomes a member, after an optional leading ?.
 */
const sampleOf = (
  model: Model | undefined,
  record: string,
  within: readonly string[] = [],
): unknown => {
  const row = rowOf(model?.[`${record}FromJSON`])
  if (!row) throw new Error(`There is no record ${record}`)
  const [mark, ...listed] = row.split(/\s+/)
  if (mark === '=') return listed[0]
  if (mark === ':') return { ...Object(sampleOf(model, `${listed[0]}`)), type: listed[0] }
  const members = (mark === '?' ? listed : [mark, ...listed]).map((word) => {
    // Splits a word into key, list sign and kind: _games?:[Game would give the key games and a
    // list of Game. A word without a kind gets the plain value 1.
    const [, key = '', isList, kind] = /^_?(\w+)\??(?::(\[)?(\w+))?/.exec(`${word}`) ?? []
    if (!kind) return [key, 1]
    if (kind in VALUES) return [key, VALUES[kind]]
    // Ends endless nesting with null. Since within holds just the outer records, a record that
    // contains itself appears once inside itself before the null.
    const nested = within.includes(kind) ? null : sampleOf(model, kind, [...within, record])
    return [key, isList ? [nested] : nested]
  })
  return Object.fromEntries(members)
}

test.each([...MODELS])(
  'every record of %s is decoded with the records inside it, and encoded back to the original',
  (_family, model) => {
    const records = Object.keys(model).filter((name) => rowOf(model[name]))
    // Without this, a model with no rows would pass with nothing checked.
    expect(records).not.toEqual([])
    for (const record of records.map((name) => name.replace('FromJSON', ''))) {
      const json = sampleOf(model, record)
      const written = call(model, `${record}ToJSON`, call(model, `${record}FromJSON`, json))
      // The name stands in both arrays so that a failure shows which record it concerns.
      // toStrictEqual also rejects extra members that are undefined.
      expect([record, written]).toStrictEqual([record, json])
    }
  },
)

const classes = [contentApis, footballApis, liveApis].flatMap((apis) => Object.values(apis))
const operations = classes.flatMap((Api) =>
  'rows' in Api
    ? Object.entries<OperationRow>(Api.rows).map(([name, row]) => ({ Api, name, row }))
    : [],
)

test.each(operations)(
  '$name sends its request and decodes the reply',
  async ({ Api, name, row }) => {
    const model = MODELS.get(Api.apiPath)
    const [path, parameters, decode] = row
    const names = parameters.match(/(?<=^|\s)\w+/g) ?? []
    // The row holds the decoder function itself, so its name is found by identity; the name then
    // leads to the record to sample.
    const [decoder = ''] = Object.entries(model ?? {}).find(([, codec]) => codec === decode) ?? []
    const json = sampleOf(model, decoder.replace('FromJSON', ''))
    const fetchApi = jest.fn(async (url: string) => ({
      status: 200,
      url,
      headers: { get: () => null },
      text: async () => '',
      json: async () => json,
    }))
    const api: object = new Api(new Configuration({ basePath: '', fetchApi }))
    const operation: unknown = Reflect.get(api, name)
    if (typeof operation !== 'function') throw new Error(`There is no ${name}`)

    // Each parameter has its own name as its value, which makes the URL predictable: /games/{id}
    // with id and week would give /games/id?week=week.
    const reply = await operation.call(api, Object.fromEntries(names.map((name) => [name, name])))
    expect(reply).toEqual(decode(json))
    const query = names
      .filter((name) => !path.includes(`{${name}}`))
      .map((name) => `${name}=${name}`)
    const place = path.replace(/[{}]/g, '')
    expect(fetchApi.mock.calls[0]?.[0]).toBe([place, query.join('&')].filter(Boolean).join('?'))
  },
)
