/** Sends a request. Android itself connects again if a connection has gone. */
export const sendRequest = (url: string, request: RequestInit): Promise<Response> =>
  fetch(url, request)
