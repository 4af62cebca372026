const SERVICES = /^qor\.(analytics|measurements|push)\./

/** What outside services know of the device, and whether they may measure, isn't the app's. */
export const isForgettable = (key: string): boolean => !SERVICES.test(key)
