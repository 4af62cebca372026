interface EarlyAnswer {
  readonly url: string
  readonly reply: Promise<Response>
}

declare global {
  interface Window {
    earlyAnswer?: EarlyAnswer
  }
}

/** The reply to the request that `public/index.html` sent while the app's code was loading. */
const takeEarlyAnswer = (url: string): Promise<Response> | undefined => {
  const { earlyAnswer } = window
  if (earlyAnswer?.url !== url) return undefined
  delete window.earlyAnswer
  return earlyAnswer.reply
}

/**
 * Sends a request. When the device changes its network, browsers drop requests that wait for a
 * connection, so a load is then sent once more. A change could take effect twice.
 */
export const sendRequest = (
  url: string,
  request: RequestInit,
  isLoad: boolean,
): Promise<Response> => {
  const send = () => fetch(url, request)
  const early = takeEarlyAnswer(url)
  return early || isLoad ? (early ?? send()).catch(send) : send()
}
