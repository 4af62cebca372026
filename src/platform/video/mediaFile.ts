const EXTENSIONS = /\.([a-z0-9]+)(?=[?#])|\.(\w+)$/im

/** What the address of a video says of its form, such as "m3u8"; nothing when it says nothing. */
export const getMediaFileExtension = (address: string): string => {
  const [, named = '', last = named] = EXTENSIONS.exec(address) ?? []
  return last
}

export const isPlaylist = (address: string): boolean =>
  getMediaFileExtension(address).toLowerCase() === 'm3u8'
