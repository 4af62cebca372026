import { showInDialog } from '../../views/pageDialog'
import { drawnPicture } from './drawnPicture'
import type { Photo } from './pickedPhoto'

const nameOf = (error: unknown) => (error instanceof Error ? error.name : '')

/** Opens the camera, if possible the one at the back. `undefined` without a camera. */
export const openWebcam = async (): Promise<MediaStream | undefined> => {
  // Browsers only offer the camera to pages from a secure address.
  if (!('mediaDevices' in navigator)) return undefined
  try {
    return await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } })
  } catch (error) {
    if (nameOf(error) === 'NotFoundError') return undefined
    throw nameOf(error) === 'NotAllowedError' ? new Error('Camera permission denied') : error
  }
}

const photograph = async (video: HTMLVideoElement): Promise<Photo> => {
  const size = { height: video.videoHeight, width: video.videoWidth }
  const type = 'image/jpeg'
  const uri = await drawnPicture(video, { ...size, x: 0, y: 0 }, size, type)
  return { ...size, fileName: 'photo.jpg', type, uri }
}

/** Shows the camera's picture until the user takes the photo or cancels. */
export const takeWithWebcam = async (webcam: MediaStream): Promise<Photo | undefined> => {
  const video = document.createElement('video')
  Object.assign(video, { muted: true, playsInline: true, srcObject: webcam })
  try {
    await video.play()
    const isTaken = await showInDialog({ confirm: 'Take Photo', content: video, title: 'Camera' })
    return isTaken ? await photograph(video) : undefined
  } finally {
    for (const track of webcam.getTracks()) track.stop()
  }
}
