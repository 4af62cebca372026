import { isRecord } from '@/util/values'
import { httpRequest } from '../network/http'
import { serverOrigin } from '../network/server'
import { buildSetting } from '../system/buildSettings'
import { openUrl } from '../system/links'
import { showDialog } from '../views/dialog'

type Triggers = Readonly<Record<string, string>>

/** Written at the push service, for everybody who comes to what it waits for. */
interface InAppMessage {
  readonly id: string
  readonly title: string
  readonly text: string
  /** What its button says and opens. */
  readonly button: string
  readonly url: string
  readonly triggers: Triggers
}

const TEXTS = ['id', 'title', 'text', 'button', 'url'] as const

const isMessage = (value: unknown): value is InAppMessage =>
  isRecord(value) &&
  isRecord(value.triggers) &&
  TEXTS.every((name) => typeof value[name] === 'string')

interface MessageEvent {
  readonly messageId: string
}

export interface InAppMessageHandlers {
  onDidDisplayInAppMessage(event: MessageEvent): void
  onDidDismissInAppMessage(event: MessageEvent): void
}

export type InAppMessageClickHandler = (event: { readonly click_url: string }) => void

let messages: readonly InAppMessage[] = []
let triggers: Triggers = {}
let handlers: InAppMessageHandlers | undefined
let clickHandler: InAppMessageClickHandler | undefined

const show = ({ button, id: messageId, text, title, url }: InAppMessage) => {
  const dismiss = () => handlers?.onDidDismissInAppMessage({ messageId })
  const follow = () => {
    clickHandler?.({ click_url: url })
    dismiss()
    // Where nothing on the device opens the address, the message has still been read.
    openUrl(url).catch(() => undefined)
  }
  showDialog({
    title,
    message: text,
    buttons: [
      { text: 'Close', style: 'cancel', onPress: dismiss },
      { text: button, onPress: follow },
    ],
  })
  handlers?.onDidDisplayInAppMessage({ messageId })
}

const showNext = () => {
  // A message waits for those who report it; without the user's consent there are none.
  if (!handlers) return
  const isDue = (message: InAppMessage) =>
    Object.entries(message.triggers).every(([name, value]) => triggers[name] === value)
  const next = messages.find(isDue)
  if (!next) return
  messages = messages.filter((message) => message !== next)
  show(next)
}

const readMessages = async (appId: string) => {
  const service = buildSetting('EXPO_PUBLIC_PUSH_SERVICE', serverOrigin())
  const reply = await httpRequest(`${service}/push/messages?app=${encodeURIComponent(appId)}`)
  const body = await reply.json()
  return isRecord(body) && Array.isArray(body.messages) ? body.messages.filter(isMessage) : []
}

/** The push service's messages, each shown once over the screen that it waits for. */
export const inAppMessages = {
  async load(appId: string): Promise<void> {
    // Without an answer there are none, which nobody misses.
    messages = await readMessages(appId).catch(() => [])
    showNext()
  },

  addTriggers(more: Triggers): void {
    triggers = { ...triggers, ...more }
    showNext()
  },

  setClickHandler(handler: InAppMessageClickHandler): void {
    clickHandler = handler
  },

  setLifecycleHandler(handler: InAppMessageHandlers): void {
    handlers = handler
    showNext()
  },
}
