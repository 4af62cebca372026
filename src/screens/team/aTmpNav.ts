// Logs the global `navigator`, then replaces it with a plain object.
console.log('nav', typeof navigator, typeof navigator !== 'undefined' && navigator.product)
Object.defineProperty(globalThis, 'navigator', { value: { product: 'ReactNative' }, configurable: true })
