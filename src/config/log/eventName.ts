/** Converts a name for the event service: up to 32 letters, digits and "_". */
export const eventName = (text: string): string => text.replace(/\W+/g, '_').slice(0, 32)
