import { weekTypeToFullName } from './weekNames'

test.each([
  [{ week: 1, weekType: 'WC' }, 'Wild Card Round'],
  [{ week: 2, weekType: 'WC' }, 'Wild Card Round 2'],
  [{ useShortName: true, weekType: 'DIV' }, 'Div Round'],
  [{ week: 3, weekType: 'PRE' }, 'Preseason Week 3'],
  [
    { capitalize: true, currentSeason: 2024, selectedSeason: 2023, week: 3, weekType: 'REG' },
    'WEEK 3 - 2023',
  ],
])('the name of the week %j is "%s"', (week, name) => expect(weekTypeToFullName(week)).toBe(name))
