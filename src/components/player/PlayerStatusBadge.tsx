import { mapInjuryStatus } from '@/domain/player/injury'
import { Badge } from '../badge/Badge'

interface Props {
  /** The server's word, such as "Questionable". Without one there is no badge. */
  readonly injuryStatus?: string | undefined
  /** Shows the whole word instead of an abbreviation. */
  readonly large?: boolean | undefined
  /** Puts the badge on the lower edge of the view around it. */
  readonly bottom?: boolean | undefined
}

export const PlayerStatusBadge = ({ bottom, injuryStatus = '', large = false }: Props) => {
  const injury = mapInjuryStatus(injuryStatus)
  if (!injury) return null
  const { abbr, severity, title } = injury
  return (
    <Badge
      accessibilityLabel={title}
      bottom={bottom}
      error={severity === 'DANGER'}
      small={!large}
      success={severity === 'GOOD'}
      warning={severity === 'CAUTION'}
    >
      {large ? title : abbr}
    </Badge>
  )
}
