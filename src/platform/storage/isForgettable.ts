const SERVICES = /^qor\.(analytics|measurements|push)\./

/** Keys that a reset of the app deletes. Data of outside services stays, and so do opt-outs. */
export const isForgettable = (key: string): boolean => !SERVICES.test(key)
