import { explainRefusal } from './refusal'

test.each([
  [
    'what is gone',
    { status: 404, message: 'Asset not found' },
    'This video is no longer available.',
    undefined,
  ],
  [
    'what is forbidden',
    { status: 403, message: 'Sign in with your provider.' },
    'Sign in with your provider.',
    undefined,
  ],
  [
    'what engineers should read',
    { status: 500, message: 'Unexpected ERROR IN token service' },
    'Fumble! Looks like there was a problem with the video.',
    'Reload',
  ],
])('%s is explained', (_name, refusal, message, buttonText) => {
  expect(explainRefusal(refusal)).toEqual({ message, ...(buttonText && { buttonText }) })
})
