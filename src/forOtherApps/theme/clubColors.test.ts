import { DARK_THEME, LIGHT_THEME } from '@/components/theme/tokens/themes'
import { themedTeamColor } from './clubColors'

test('clubs that are listed as dark show their second colour in the dark theme', () => {
  const colors = { primaryColor: '#101D42', secondaryColor: '#56C5B8' }
  const colorOf = (team: string, theme: typeof DARK_THEME | typeof LIGHT_THEME) =>
    themedTeamColor({ ...colors, team, theme })
  expect([
    colorOf('INK', LIGHT_THEME),
    colorOf('INK', DARK_THEME),
    colorOf('CRL', DARK_THEME),
  ]).toEqual(['#101D42', '#56C5B8', '#101D42'])
})
