import { mapInjuryStatus } from '@/domain/player/injury'
import { Badge } from '../badge/Badge'

interface Props {
  /** As the backend words it, such as "Questionable"; a healthy player has no badge. */
  readonly injuryStatus?: string | undefined
  /** Writes the status out, where a small badge abbreviates it. */
  readonly large?: boolean | undefined
  /** Puts the badge on the lower edge of what it lies in. */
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
      warning={severity === 'CAUTION'}
    >
      {large ? title : abbr}
    </Badge>
  )
}
