/*
 * Checks that `multipartForm` reads a picked file through `XMLHttpRequest`, here a fake one, and
 * leaves plain text fields as they are.
 */
import { multipartForm } from './multipartForm'

/** Returns the same photo for every address. */
class PhotoRequest {
  /**
   * Has no type, so 'image/jpeg' can only come from the picked file.
   */
  readonly response = new Blob(['photo'])
  onload?: () => void
  readonly open = jest.fn()
  /**
   * Answers within the call, which works because `readFile` sets its handlers first.
   */
  send() {
    this.onload?.()
  }
}

test('a picked file is sent as bytes, with its name and type', async () => {
  Object.assign(globalThis, { XMLHttpRequest: PhotoRequest })
  const logo = { uri: 'content://media/1', name: 'logo.jpg', type: 'image/jpeg' }
  const form = await multipartForm({ leaguesOrder: '[]', logo })
  const file = form.get('logo')
  if (!(file instanceof File)) throw new Error('The form holds no file')
  expect([file.name, file.type, await file.text()]).toEqual(['logo.jpg', 'image/jpeg', 'photo'])
  expect(form.get('leaguesOrder')).toBe('[]')
})
