/*
 * Shows a joinable league with its draft and its number of teams. The button doesn't join yet: it
 * opens the summary screen with the league's id.
 */
import { Button } from '@/components/button/Button'
import { ListItem } from '@/components/list/ListItem'
import { ListItemLeft } from '@/components/list/ListItemLeft'
import { ListItemSubtitle } from '@/components/list/ListItemSubtitle'
import { ListItemTitle } from '@/components/list/ListItemTitle'
import type { JoinableLeague } from '@/domain/league/types'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { draftFormatDisplayNameEnum } from '@/screens/league/draftNames'
import { formattedDate } from '@/util/dates'

interface Props {
  readonly league: JoinableLeague
}

/**
 * The draft type and the time are joined with a comma. If the time is empty, `filter(Boolean)`
 * drops it, so that the line ends after the word Draft and not with a comma.
 */
export const CustomLeagueRow = ({ league }: Props) => {
  const { draftDateTime, draftFormat, id, maxTeams, name, numTeams } = league
  // Only the time of day and its zone, because the date already stands in the header above the
  // group of rows.
  const time = formattedDate(draftDateTime, 'h:mma z')
  return (
    <ListItem divider paddingVertical={8}>
      <ListItemLeft flex>
        <ListItemTitle>{name}</ListItemTitle>
        <ListItemSubtitle>
          {[`${draftFormatDisplayNameEnum[draftFormat] ?? ''} Draft`, time]
            .filter(Boolean)
            .join(', ')}
        </ListItemSubtitle>
        <ListItemSubtitle>{`${numTeams} / ${maxTeams} Teams`}</ListItemSubtitle>
      </ListItemLeft>
      <Button
        accessibilityLabel="Join"
        onPress={() => debouncedNavigate(SCREENS.JOIN_LEAGUE_SUMMARY.KEY, { leagueId: id ?? '' })}
        tertiary
      >
        JOIN
      </Button>
    </ListItem>
  )
}
