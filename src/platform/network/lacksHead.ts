/** Whether this status means that the server doesn't support HEAD requests. It may have the page. */
export const lacksHead = (status: number): boolean => status === 405 || status === 501
