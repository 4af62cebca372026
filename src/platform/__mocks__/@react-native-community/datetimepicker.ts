/** Opened and left alone; a test picks by the functions that `open` was called with. */
export const DateTimePickerAndroid = { open: jest.fn() }
