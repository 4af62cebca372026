/** Only a web page can send a request before the app's code has loaded. */
export const takeEarlyAnswer = (_url: string): Promise<Response> | undefined => undefined
