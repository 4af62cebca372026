/** Sends a request. Android itself connects again if a connection has gone. */
export const sendRequest = (
  url: string,
  request: RequestInit,
  _isLoad: boolean,
): Promise<Response> => fetch(url, request)
