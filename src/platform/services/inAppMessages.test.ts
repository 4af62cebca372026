/*
 * Checks that `load` requests nothing until a lifecycle handler is set, and that setting one leads
 * to the request, one dialog and the display callback.
 */
import { httpRequest } from '../network/http'
import { showDialog } from '../views/dialog'
import { inAppMessages } from './inAppMessages'

test('messages are loaded and shown once a lifecycle handler is set', async () => {
  const message = { id: '7', title: 'Hello', text: '', button: 'More', url: '', triggers: {} }
  const body = { messages: [message] }
  jest.mocked(httpRequest).mockResolvedValue({
    status: 200,
    url: '',
    headers: { get: () => null },
    json: async () => body,
    text: async () => JSON.stringify(body),
  })
  inAppMessages.load('app')
  expect(httpRequest).not.toHaveBeenCalled()

  // Loading takes several promise steps, so the assertions wait for `setImmediate`. The message's
  // empty `triggers` count as met.
  const onDidDisplayInAppMessage = jest.fn()
  const onDidDismissInAppMessage = jest.fn()
  inAppMessages.setLifecycleHandler({ onDidDisplayInAppMessage, onDidDismissInAppMessage })
  await new Promise(setImmediate)
  expect(showDialog).toHaveBeenCalledTimes(1)
  expect(onDidDisplayInAppMessage).toHaveBeenCalledWith({ messageId: '7' })
})
