import { NavigationService } from '@/navigation/NavigationService'

/** Makes a screen the one in view, without drawing it. */
export const showScreen = (key: string) => {
  const state = { index: 0, routes: [{ key, name: key }] }
  jest.spyOn(NavigationService, 'getRootState').mockReturnValue(state)
  jest.spyOn(NavigationService, 'getCurrentRoute').mockReturnValue({ key })
}
