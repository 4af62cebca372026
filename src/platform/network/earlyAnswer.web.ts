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
export const takeEarlyAnswer = (url: string): Promise<Response> | undefined => {
  const { earlyAnswer } = window
  if (earlyAnswer?.url !== url) return undefined
  delete window.earlyAnswer
  return earlyAnswer.reply
}
