import { ICON_TYPES } from '@/components/icons/iconTypes'
import { EmptyList } from '@/components/table/EmptyList'
import { COLORS } from '@/components/theme/colors'

/** For a search that no league answers. */
export const NoLeaguesFound = () => (
  <EmptyList
    body="Try adjusting your filters or checking back later as more leagues are created"
    header="No Leagues Found"
    iconColor={COLORS.SILVER}
    iconName={ICON_TYPES.TROPHY}
    iconSize={96}
  />
)
