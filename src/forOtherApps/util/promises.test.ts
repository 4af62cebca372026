/*
 * Checks both outcomes of a forwarded promise: the value and the error's message.
 */
import { forwardedPromise } from './promises'

test('a forwarded promise settles with the same value or failure', async () => {
  expect(await forwardedPromise(Promise.resolve('here'))).toBe('here')
  await expect(forwardedPromise(Promise.reject(new Error('down')))).rejects.toThrow('down')
})
