/*
 * Checks which message `explainRefusal` picks for a refused video, and whether it offers a reload.
 */
import { explainRefusal } from './refusal'

// The capitals in the last message also test that technical messages are recognized in upper or
// lower case.
test.each([
  [
    'a deleted video is reported as no longer available',
    { status: 404, message: 'Asset not found' },
    'This video is no longer available.',
    undefined,
  ],
  [
    'a forbidden video shows the service’s message',
    { status: 403, message: 'Sign in with your provider.' },
    'Sign in with your provider.',
    undefined,
  ],
  [
    'a technical message is replaced, and the video can be reloaded',
    { status: 500, message: 'Unexpected ERROR IN token service' },
    'Fumble! Looks like there was a problem with the video.',
    'Reload',
  ],
])('%s', (_name, refusal, message, buttonText) => {
  expect(explainRefusal(refusal)).toEqual({ message, ...(buttonText && { buttonText }) })
})
