/*
 * Shows the perks promotion if the configuration offers perks, and nothing otherwise. The
 * connector reads the offer, its texts and the visitor's details from the store. What the tile
 * doesn't use itself, such as `hasDrafted` and `userId`, is gathered in `visitor` and handed to
 * `openPerks` on a press.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { PromoTile } from '@/components/contentCards/PromoTile'
import { getPerksConfig } from '@/config/bootstrap/selectors'
import { isLeaguePostDraft } from '@/domain/league/roles'
import { getLeague } from '@/domain/league/selectors'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { arePerksOffered, openPerks } from '@/navigation/perks'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { memoize } from '@/util/memoize'

/**
 * `connect` compares the returned fields by identity. If the selector built a new object at each
 * call, every change in the store would redraw the tile.
 */
const getPerks = memoize(getPerksConfig)

const connector = connect(({ configState, leagueState, selectedState, userState }: RootState) => {
  const leagueId = getSelectedLeagueId(selectedState)
  return {
    hasDrafted: isLeaguePostDraft({ league: getLeague({ leagueId, leagueState }) }),
    isOffered: arePerksOffered(configState),
    perks: getPerks(configState),
    userId: getUserId(userState),
  }
})

interface Props extends ConnectedProps<typeof connector> {
  readonly paddingTop: number
}

/** Promotes prizes until the user closes the tile. */
const BaseFeedPerks = ({ isOffered, paddingTop, perks, ...visitor }: Props) =>
  isOffered ? (
    <PromoTile
      buttonAccessibilityLabel={perks.feed.buttonText}
      buttonText={perks.feed.buttonText}
      description={perks.feed.bodyText}
      image={require('../../../assets/images/sweepstakes_header.png')}
      onPress={() => openPerks(perks, visitor)}
      paddingTop={paddingTop}
      storageKey="qor.perks.feed"
    />
  ) : null

export const FeedPerks = connector(BaseFeedPerks)
