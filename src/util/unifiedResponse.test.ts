import { asyncUnifiedResponse } from './unifiedResponse'

const UNSPECIFIED = 'An unspecified error occurred'

// Neither the empty text nor the HTML parses as JSON, so status alone decides those rows. In the
// 400 row, the body's 17 replaces the status.
test.each([
  ['a success with a body', 200, '{"accessToken":"t"}', { accessToken: 't' }],
  ['a success without a body', 204, '', { status: 204, success: true }],
  [
    'a refusal with a message',
    401,
    '{"errorMessage":"Expired"}',
    { errorCode: 401, errorMessage: 'Expired', message: 'Expired' },
  ],
  [
    'a refusal whose body has a code of its own',
    400,
    '{"errorCode":17,"message":"No"}',
    { errorCode: 17, message: 'No' },
  ],
  [
    'an error page',
    502,
    '<html>Bad gateway</html>',
    { error: true, errorCode: 502, errorStatus: 502, message: UNSPECIFIED },
  ],
])('%s is converted to one object', async (_name, status, body, result) => {
  expect(await asyncUnifiedResponse({ status, text: async () => body })).toEqual(result)
})
