/** To pick a date, a test calls the handlers that were passed to `open`. */
export const DateTimePickerAndroid = { open: jest.fn() }
