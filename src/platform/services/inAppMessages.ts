import { isRecord } from '@/util/values'
import { httpRequest } from '../network/http'
import { serverOrigin } from '../network/server'
import { buildSetting } from '../system/buildSettings'
import { openUrl } from '../system/links'
import { showDialog } from '../views/dialog'

type Triggers = Readonly<Record<string, string>>

/** A message from the push service, for all users who meet its triggers. */
interface InAppMessage {
  readonly id: string
  readonly title: string
  readonly text: string
  /** Text of the button, which opens `url`. */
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

/** The app's id at the push service; undefined once its messages have been requested. */
let waitingApp: string | undefined
let messages: readonly InAppMessage[] = []
let triggers: Triggers = {}
let handlers: InAppMessageHandlers | undefined
let clickHandler: InAppMessageClickHandler | undefined

const show = ({ button, id: messageId, text, title, url }: InAppMessage) => {
  const dismiss = () => handlers?.onDidDismissInAppMessage({ messageId })
  const follow = () => {
    clickHandler?.({ click_url: url })
    dismiss()
    // If nothing can open the address, the message still counts as read.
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

/** Loads the messages once handlers are set, which only happens with the user's consent. */
const loadOnce = async () => {
  const appId = waitingApp
  if (!handlers || appId === undefined) return
  waitingApp = undefined
  // The app works without messages, so a failure isn't reported.
  messages = await readMessages(appId).catch(() => [])
  showNext()
}

/** The push service's messages. Each is shown once per launch, when its triggers are met. */
export const inAppMessages = {
  load(appId: string): void {
    waitingApp = appId
    loadOnce()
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
    loadOnce()
    showNext()
  },
}
