import { Asset } from 'expo-asset'

export const playSound = (sound: number, onEnd: () => void): (() => void) => {
  const audio = new Audio(Asset.fromModule(sound).uri)
  let isWanted = true
  const end = () => {
    if (isWanted) onEnd()
  }
  audio.addEventListener('ended', end)
  // Browsers play nothing in a page that the user hasn't touched yet.
  audio.play().catch(end)
  return () => {
    isWanted = false
    audio.pause()
  }
}
