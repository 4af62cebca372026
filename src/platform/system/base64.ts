/**
 * Converts bytes and text to base64 and back. Text passes through UTF-8, since `btoa` throws on
 * characters above code 255.
 */
export const bytesToBase64 = (bytes: Uint8Array): string =>
  btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''))

export const base64Encode = (text: string): string => bytesToBase64(new TextEncoder().encode(text))

/** Also reads the URL-safe form, which tokens use. */
export const base64Decode = (text: string): string => {
  const bytes = atob(text.replaceAll('-', '+').replaceAll('_', '/'))
  const escaped = Array.from(bytes, (byte) => byte.charCodeAt(0).toString(16).padStart(2, '0'))
  // Reads the bytes as UTF-8: "%c3%a9" becomes "é". Invalid sequences throw.
  return decodeURIComponent(escaped.map((code) => `%${code}`).join(''))
}
