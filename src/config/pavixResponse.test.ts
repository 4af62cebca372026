/*
 * Checks that replies of any kind end up as one record, whether the text is JSON, a plain word,
 * empty or an error page, and that a failed request does, too.
 */
import { asyncUnifiedResponse, replyRecord } from './pavixResponse'

const reply = (status: number, text: string) => ({ status, text: async () => text })

test.each([
  ['a JSON object', reply(200, '{"a":1}'), { a: 1 }],
  ['a word', reply(200, 'OK'), { status: 200, success: true, text: 'OK' }],
  ['no text', reply(204, ''), { status: 204, success: true, text: '' }],
  ['a failure as JSON', reply(404, '{"status":404}'), { errorCode: 404, status: 404 }],
])('a reply with %s becomes a record', async (_name, sent, record) =>
  expect(await asyncUnifiedResponse(sent)).toEqual(record),
)

// The table holds functions, not promises, so that the rejection arises inside its own test, where
// replyRecord handles it.
test.each([
  [502, async () => reply(502, '<h1>Bad gateway</h1>')],
  [
    503,
    async () => {
      throw new Error('Network request failed')
    },
  ],
])('a failure without JSON becomes an error with code %i', async (status, ask) => {
  // Silences the message that replyRecord writes when the request itself fails.
  const log = jest.spyOn(console, 'log').mockReturnValue()
  expect(await replyRecord(ask())).toEqual({
    error: true,
    errorCode: status,
    errorStatus: status,
    message: 'An unspecified error occurred',
  })
  log.mockRestore()
})
