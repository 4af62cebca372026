/*
 * Checks that two separate upload stores give the same file different addresses.
 */
import { createUploads } from './uploads'

test('pictures that are uploaded after a restart have new addresses', async () => {
  const file = new Blob([Buffer.from('89504e47', 'hex')])
  const before = await createUploads().keep(file)
  expect(await createUploads().keep(file)).not.toBe(before)
})
