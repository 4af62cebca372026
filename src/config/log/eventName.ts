/** A name as the event service takes it: letters, digits and "_", 32 at most. */
export const eventName = (text: string): string => text.replace(/\W+/g, '_').slice(0, 32)
