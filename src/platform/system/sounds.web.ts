import { Asset } from 'expo-asset'

export const playSound = (sound: number, onEnd: () => void): (() => void) => {
  const audio = new Audio(Asset.fromModule(sound).uri)
  let isWanted = true
  const end = () => {
    if (isWanted) onEnd()
  }
  audio.addEventListener('ended', end)
  // Browsers refuse to play sounds before the user's first tap or click.
  audio.play().catch(end)
  return () => {
    isWanted = false
    audio.pause()
  }
}
