/** A picture on the device, as the photo editor gives it. */
export interface ImageFile {
  readonly uri: string
  readonly name?: string | undefined
  readonly type?: string | undefined
}

// The device's form takes a file by its address, which the type of the browser's form leaves out.
const formValue = (value: string | ImageFile) => value as string

export const multipartForm = (fields: Readonly<Record<string, string | ImageFile>>) => {
  const form = new FormData()
  for (const [name, value] of Object.entries(fields)) form.append(name, formValue(value))
  return form
}
