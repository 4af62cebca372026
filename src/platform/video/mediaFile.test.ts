/*
 * Checks that queries, fragments and dots in the host name don't disturb the extension, whose case
 * is kept.
 */
import { getMediaFileExtension } from './mediaFile'

test.each([
  ['https://league.test/master.m3u8?token=1.2', 'm3u8'],
  ['https://league.test/film.WebM', 'WebM'],
  ['https://league.test/manifest.mpd#start', 'mpd'],
  ['https://league.test/play/film', ''],
])('%s has the extension "%s"', (address, extension) => {
  expect(getMediaFileExtension(address)).toBe(extension)
})
