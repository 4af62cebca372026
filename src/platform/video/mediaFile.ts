const EXTENSIONS = /\.([a-z0-9]+)(?=[?#])|\.(\w+)$/im

/** The file extension in a video's address, such as "m3u8"; "" if there is none. */
export const getMediaFileExtension = (address: string): string => {
  const [, named = '', last = named] = EXTENSIONS.exec(address) ?? []
  return last
}

export const isPlaylist = (address: string): boolean =>
  getMediaFileExtension(address).toLowerCase() === 'm3u8'
