/** A picked file: `uri` is the address that the platform gave it. */
export interface PickedFile {
  readonly name: string
  readonly type: string
  readonly uri: string
}

// `fetch` can't read the "content:" addresses of Android's photos.
const readFile = (uri: string) =>
  new Promise<Blob>((resolve, reject) => {
    const request = new XMLHttpRequest()
    request.open('GET', uri)
    request.responseType = 'blob'
    request.onload = () => resolve(request.response)
    request.onerror = () => reject(new Error('The file could not be read'))
    request.send()
  })

export const multipartForm = async (fields: Readonly<Record<string, string | PickedFile>>) => {
  const form = new FormData()
  for (const [name, value] of Object.entries(fields)) {
    if (typeof value === 'string') {
      form.append(name, value)
    } else {
      const file = await readFile(value.uri)
      form.append(name, file.slice(0, file.size, value.type), value.name)
    }
  }
  return form
}
