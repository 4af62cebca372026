const SERVICES = /^qor\.(analytics|measurements|push)\./

/** Whether `syncStorage.clear` deletes this key. Data and opt-outs of outside services stay. */
export const isForgettable = (key: string): boolean => !SERVICES.test(key)
