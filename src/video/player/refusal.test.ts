import { explainRefusal } from './refusal'

test.each([
  [
    'a deleted video',
    { status: 404, message: 'Asset not found' },
    'This video is no longer available.',
    undefined,
  ],
  [
    'a video without permission',
    { status: 403, message: 'Sign in with your provider.' },
    'Sign in with your provider.',
    undefined,
  ],
  [
    'a refusal with a technical message',
    { status: 500, message: 'Unexpected ERROR IN token service' },
    'Fumble! Looks like there was a problem with the video.',
    'Reload',
  ],
])('the message and button for %s', (_name, refusal, message, buttonText) => {
  expect(explainRefusal(refusal)).toEqual({ message, ...(buttonText && { buttonText }) })
})
