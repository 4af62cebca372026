/** Only a browser's page sends a request before the app's code is there. */
export const takeEarlyAnswer = (_url: string): Promise<Response> | undefined => undefined
