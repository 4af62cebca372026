import { View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { draftView } from '../frame/draftView'
import { BAR_SHADOW, barStyles } from './barStyles'
import { TeamCell } from './TeamCell'
import { ToolbarShadow } from './ToolbarShadow'
import { createTurnsView, getTeamBarTeams } from './teamTurns'

const connector = connect(draftView(createTurnsView(getTeamBarTeams)), {})

/** A cell for each team. On the draft board, these are the headers of the columns. */
export const BaseTeamBar = ({ turns }: ConnectedProps<typeof connector>) => (
  <View style={barStyles.bar}>
    <View style={barStyles.row}>
      {turns.map((turn) => (
        <TeamCell compact key={turn.key} turn={turn} />
      ))}
    </View>
    <ToolbarShadow height={BAR_SHADOW} />
  </View>
)

export const TeamBar = connector(BaseTeamBar)
