/*
 * Shows the cards of a league feed with invented managers, real players from the store and
 * timestamps relative to now. Feed takes a player lookup from usePlayers and a readiness flag from
 * useShows, then passes their results down to the cards. Presses end in one piece of state, told,
 * whose text is drawn in a single place near the top, so a press far down the page is reported
 * there. The page sits inside StoryPlayerContext, which lets the components below it reach
 * storyTeller. The topical stories appear only after useShows has filled the store and switched
 * their feature on.
 */
import { type ComponentProps, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch, useStore } from 'react-redux'
import { Button } from '@/components/button/Button'
import { CardItem } from '@/components/card/CardItem'
import { ComposableButton } from '@/components/composableButton/ComposableButton'
import { ArticleCard } from '@/components/contentCards/ArticleCard'
import { PromoTile } from '@/components/contentCards/PromoTile'
import { VideoCard } from '@/components/contentCards/VideoCard'
import { BaseFeedCard } from '@/components/feedCards/BaseFeedCard'
import { CallToActionCard } from '@/components/feedCards/CallToActionCard'
import { DiscussionCard } from '@/components/feedCards/DiscussionCard'
import { DiscussionPost } from '@/components/feedCards/DiscussionPost'
import { LeagueManagerChangeCard } from '@/components/feedCards/LeagueManagerChangeCard'
import { PlayerFlowCard } from '@/components/feedCards/PlayerFlowCard'
import { TeamTransaction } from '@/components/feedCards/TeamTransaction'
import { TradeCard } from '@/components/feedCards/TradeCard'
import type { TappedPlayer } from '@/components/feedCards/types'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { StoryPlayerContext } from '@/components/player/StoryPlayerContext'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_STORIES } from '@/config/features/features'
import { QOR_ADMIN_USER } from '@/domain/feed/feedTypes'
import { getPlayerFeedCardProps } from '@/domain/player/cards'
import { TopicalStories } from '@/screens/feed/topicalStories/TopicalStories'
import { playerActions } from '@/store/actionTypes/player'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { DAY, HOUR, MINUTE } from '@/util/durations'
import { Page, Specimen } from '../Page'
import { picture } from '../picture'
import { storyTeller } from '../StoryTeller'

/**
 * The field names match the props of the cards, so the whole object can be spread into them.
 * LeagueManagerChangeCard also wants the picture as imageUrl, and there it is passed a second
 * time.
 */
const NORA = {
  managerImageUrl: picture('teams/7-3'),
  managerName: 'Nora Whitlock',
  teamName: 'Turf Monsters',
}
/**
 * The counterpart to the short names above: two managers and a long team name, which show how a
 * card copes when the text needs more room.
 */
const BEN = {
  managerImageUrl: picture('teams/7-5'),
  managerName: 'Ben Okafor & Ilse Brandt',
  teamName: 'The Fourth and Very Long Shots of Harbor Street',
}

/**
 * Each string is used as the name of a boolean prop: { [variant]: true } turns 'input' into
 * input={true}. They must therefore be spelled exactly like the props of ComposableButton.
 */
const BUTTONS = ['input', 'player', 'primary', 'primaryIcon', 'secondary'] as const

/**
 * Turns an age in milliseconds into a timestamp, so that the samples do not grow old: before(2 *
 * HOUR) is two hours before the call, and before(0) is the present. The moment of the call
 * matters. Constants of this module are fixed when it loads, while calls inside the components are
 * worked out anew.
 */
const before = (age: number) => Date.now() - age

/**
 * Deliberately mixed: the ages are not in order (3, 2, 1, 5), one series has two stories, and one
 * series title is long. This gives grouping and sorting something to work on. The titles must
 * differ, as they also become playback ids.
 */
const SHOWS = [
  { hoursAgo: 3, seriesTitle: 'Film Room', title: 'How a screen pass works' },
  { hoursAgo: 2, seriesTitle: 'Film Room', title: 'Reading a zone' },
  { hoursAgo: 1, seriesTitle: 'Sideline', title: 'Before the kickoff' },
  { hoursAgo: 5, seriesTitle: 'The Two-Minute Waiver Wire Report', title: 'Whom to claim' },
]

/**
 * Puts the sample stories into the store and turns on their feature, then returns true. Until then
 * it returns false and the caller leaves the section out, so the stories are not mounted before
 * both their data and the feature are there.
 */
const useShows = () => {
  const dispatch = useDispatch()
  const [areOn, setOn] = useState(false)
  useEffect(() => {
    // hoursAgo is taken out of the story and converted to an ISO date, so it does not reach the
    // store itself. The rest is copied, and the title is repeated as mcpPlaybackId. The story with
    // hoursAgo 1 gets no thumbnail, which covers the case without a picture.
    const payload = SHOWS.map(({ hoursAgo, ...story }) => ({
      ...story,
      mcpPlaybackId: story.title,
      publishDate: new Date(before(hoursAgo * HOUR)).toISOString(),
      thumbnail:
        hoursAgo === 1 ? null : { thumbnailUrl: picture('illustrations/five-bench-players') },
    }))
    // Dispatches the success action directly, as if the stories had been loaded, so no request is
    // needed. It runs before the toggle, and the store is thus filled by the time the section
    // appears.
    dispatch({ type: playerActions.GET_VUZAZAD_STORY_VIDEOS_SUCCESS, payload })
    // The flag waits for the promise. Setting it at once could mount the section while the feature
    // is still off. If the promise is rejected, the flag stays false.
    FeatureService.shared.toggleKey(FEATURE_PLAYER_STORIES, true).then(() => setOn(true))
  }, [dispatch])
  return areOn
}

/**
 * Returns a function that picks players by their position in the store, so the page needs no
 * knowledge of actual ids. The function is made once per mounted component and keeps the same
 * identity between renders.
 */
const usePlayers = () => {
  const { getState } = useStore<RootState>()
  // The outer arrow is required: React calls a function given to useState and stores its result,
  // which here is the inner function. Passing the inner one directly would run it and store what
  // it returned.
  const [players] = useState(() => {
    // Read a single time, so the lookup keeps working on the players present at the first render.
    // The cards do not change when the store does later.
    const { playerState } = getState()
    // Takes count players starting at position first: players('trade', 3, 2) gives positions 3 and
    // 4, and without a count just one. Near the end of the list slice returns fewer, or none,
    // without an error. The type is copied into the props of the players, which is how one card
    // can mix 'add' and 'drop'.
    return (type: string, first: number, count = 1) =>
      Object.keys(playerState.players ?? {})
        .slice(first, first + count)
        .map((playerId) => getPlayerFeedCardProps({ playerId, playerState, season: '', type }))
  })
  return players
}

/**
 * Covers a list with a gap: one complete draft pick and one null entry. It is used in the first
 * team of the trade.
 */
const PICKS = [
  { headerText: '2031 Draft Pick: Round 3', id: 'pick', teamName: 'Gridiron Gulls' },
  null,
]

/**
 * Shared by both league changes, one made by a manager and one by the administrator, so that only
 * the person differs. The timestamp is set when the module loads.
 */
const CHANGE = {
  timestamp: before(3 * DAY),
  transactionText: 'Changed Roster Size from 15 to 16',
}

/**
 * A discussion without an answer: no respondent and a response count of 0. The second card uses it
 * as it stands. The first spreads it and then overrides the respondent fields, the reply and the
 * handlers, so the overrides have to come after the spread.
 */
const TOPIC: ComponentProps<typeof DiscussionCard> = {
  ...NORA,
  discussionTopic: 'Who brings the trophy to the last game? It has been in my kitchen since March.',
  // Does nothing, and keeps the unanswered card from reporting a press. The answered card replaces
  // it with one that does.
  onReplyPress: () => undefined,
  reply: '',
  respondentImageUrl: '',
  respondentName: '',
  respondentTeamName: '',
  respondentTimestamp: undefined,
  responseCount: 0,
  timestamp: before(2 * HOUR),
}

/**
 * Holds the only state of the page and hands out closures over it; the cards receive their content
 * entirely through props.
 */
export const Feed = () => {
  // A function and not a list. The specimens call it with a type and a position while rendering.
  const players = usePlayers()
  const hasShows = useShows()
  // Drawn with the testID 'told', which gives a test one fixed place to read the effect of a
  // press.
  const [told, setTold] = useState('')
  // Returns a handler and changes nothing when called. That is why onPress={tell('Offer')} may be
  // written in the markup: the state changes at the press, not during rendering.
  const tell = (text: string) => () => setTold(text)
  // Also yields a handler, this time made from the player and the list he belongs to. For a player
  // with id 12 in a list of two, the handler writes '12 of 2'. Cards without this prop, such as
  // those decided by the league, report nothing.
  const onPress = ({ playerId, players: all }: TappedPlayer) => tell(`${playerId} of ${all.length}`)
  // The specimens use the positions 0 to 9 of the player list, some of them more than once, so ten
  // players are needed to fill the cards completely. Removals and additions are put together by
  // joining two lookups, with the added player first. In the trade, the first team gets three
  // eventPlayers but two players, so the two lists differ. The offers have different storage keys,
  // and a new offer should get one of its own too, so that their stored data stay apart.
  return (
    <StoryPlayerContext value={storyTeller}>
      <Page>
        {hasShows ? (
          <Specimen name="Topical stories" wide>
            <TopicalStories adConfig={undefined} analytics={trackingValues.view.feedVuzazadNews} />
          </Specimen>
        ) : null}
        <Specimen name="A manager’s own move">
          <View style={styles.column}>
            <PlayerFlowCard
              {...NORA}
              managerAction="add_drop"
              onPress={onPress}
              players={[...players('add', 0), ...players('drop', 1)]}
              timestamp={before(2 * HOUR)}
            />
            <PlayerFlowCard
              {...BEN}
              managerAction="drop"
              onPress={onPress}
              players={players('drop', 2)}
              timestamp={before(0)}
            />
            <Text testID="told">{told}</Text>
          </View>
        </Specimen>
        <Specimen name="Decided by the league">
          <View style={styles.column}>
            <PlayerFlowCard
              {...NORA}
              managerAction="trade"
              players={players('trade', 3, 2)}
              timestamp={before(DAY)}
            />
            <PlayerFlowCard
              {...BEN}
              managerAction="waiver"
              players={[...players('add', 5), ...players('drop', 6)]}
              timestamp={before(2 * DAY)}
            />
          </View>
        </Specimen>
        <Specimen name="A trade">
          <TradeCard headerText="Trade Processed" timestamp={before(DAY)}>
            <CardItem body padding={0}>
              <TeamTransaction
                {...NORA}
                draftPicks={PICKS}
                eventPlayers={players('trade', 0, 3)}
                managerAction="trade"
                onPress={onPress}
                players={players('trade', 0, 2)}
              />
              <TeamTransaction {...BEN} managerAction="trade" players={players('trade', 2)} />
              <TeamTransaction
                {...NORA}
                managerAction="trade_with_drop"
                players={players('trade_with_drop', 4)}
              />
            </CardItem>
          </TradeCard>
        </Specimen>
        <Specimen name="A waiver run">
          <CallToActionCard headerText="2 Waiver Claims Processed" timestamp="2 days ago">
            <CardItem body divider padding={0}>
              <TeamTransaction
                {...NORA}
                bottom
                managerAction="waiver"
                players={[...players('add', 7), ...players('drop', 8)]}
                waiverBudget={12}
              />
            </CardItem>
            <CardItem body padding={0}>
              <TeamTransaction
                {...BEN}
                managerAction="waiver"
                players={players('add', 9)}
                waiverBudget={0}
              />
            </CardItem>
          </CallToActionCard>
        </Specimen>
        <Specimen name="Notices">
          <View style={styles.column}>
            <TradeCard
              headerIcon={{ color: COLORS.TRINIDAD, name: ICON_TYPES.FAILURE }}
              headerText="Trade Vetoed by more than half of the league"
              timestamp={before(HOUR)}
            />
            <CallToActionCard
              headerText="Successful Waiver Claim"
              successful
              timestamp="Wed, Sep 10"
            />
            <CallToActionCard
              failed
              headerText="Claim Denied, and a reason that takes more than one line of the card"
              timestamp="Wed, Sep 10"
            />
            <CallToActionCard headerText="Waiver Report">
              <CardItem body>
                <Button primary>VIEW WAIVER REPORT</Button>
              </CardItem>
            </CallToActionCard>
          </View>
        </Specimen>
        <Specimen name="League changes">
          <View style={styles.column}>
            <LeagueManagerChangeCard {...NORA} {...CHANGE} imageUrl={NORA.managerImageUrl} />
            <LeagueManagerChangeCard
              {...QOR_ADMIN_USER}
              {...CHANGE}
              imageUrl={QOR_ADMIN_USER.imageUrl(false)}
            />
          </View>
        </Specimen>
        <Specimen name="Discussions">
          <View style={styles.column}>
            <DiscussionCard
              {...TOPIC}
              onPress={tell('Discussion')}
              onReplyPress={tell('Reply')}
              reply="I’ll drive by on Saturday. Leave the shelf where it is."
              respondentImageUrl={BEN.managerImageUrl}
              respondentName={BEN.managerName}
              respondentTeamName={BEN.teamName}
              respondentTimestamp={before(5 * MINUTE)}
              responseCount={1}
            />
            <DiscussionCard {...TOPIC} />
          </View>
        </Specimen>
        <Specimen name="Names written from right to left">
          <DiscussionPost
            body="See you on Sunday!"
            imageUrl={BEN.managerImageUrl}
            managerName="يوسف الحداد"
            teamName="نسور القاهرة"
            timestamp={before(4 * HOUR)}
          />
        </Specimen>
        <Specimen name="Composed buttons">
          <View style={styles.column}>
            <BaseFeedCard>
              <CardItem header>
                <ComposableButton accessibilityLabel="Post new discussion" input>
                  <Icon color={COLORS.SILVER} name={ICON_TYPES.VUZAZAD_ADD} />
                  <Text>Post new discussion</Text>
                </ComposableButton>
              </CardItem>
            </BaseFeedCard>
            {BUTTONS.map((variant) => (
              <ComposableButton accessibilityLabel={variant} key={variant} {...{ [variant]: true }}>
                <Icon color={COLORS.SILVER} name={ICON_TYPES.VUZAZAD_ADD} />
                <Text>{variant}</Text>
                <Icon color={COLORS.SILVER} name={ICON_TYPES.CHEVRON_RIGHT} right />
              </ComposableButton>
            ))}
            <ComposableButton accessibilityLabel="Disabled" disabled primary>
              <Text>Disabled</Text>
            </ComposableButton>
          </View>
        </Specimen>
        <Specimen name="Articles and videos">
          <View style={styles.column}>
            <ArticleCard
              authorName="Petra Lindqvale"
              date="2031-09-05T12:00:00"
              imageUrl={picture('illustrations/five-bench-players')}
              onPress={tell('Article')}
              title="How to find a starter on your bench"
            />
            <VideoCard
              date="2031-09-05T12:00:00"
              imageUrl={picture('illustrations/five-bench-players')}
              onPress={tell('Video')}
              runTimeSecs={65}
              title="How a screen pass works"
            />
          </View>
        </Specimen>
        <Specimen name="Without a picture">
          <View style={styles.column}>
            <ArticleCard authorName="Petra Lindqvale" title="Table manners" />
            <VideoCard title="A film without a picture" />
          </View>
        </Specimen>
        <Specimen name="Offers">
          <View style={styles.column}>
            <PromoTile
              buttonText="Enter now"
              description="Set your lineup every week and win a seat at the final."
              image={require('../../assets/images/sweepstakes_header.png')}
              onPress={tell('Offer')}
              storageKey="gallery.offer"
            />
            <PromoTile
              buttonStyle="primary"
              buttonText="Enter now"
              description="Without a picture."
              header={<Text h3>Win a seat</Text>}
              storageKey="gallery.plainOffer"
            />
          </View>
        </Specimen>
        <Specimen name="A wide offer" wide>
          <PromoTile
            buttonText="Enter now"
            description="Set your lineup every week and win a seat at the final."
            image={require('../../assets/images/sweepstakes_header.png')}
            storageKey="gallery.wideOffer"
            wide
          />
        </Specimen>
      </Page>
    </StoryPlayerContext>
  )
}

/**
 * Used wherever a specimen stacks several cards or buttons, giving them the same distance of 16.
 */
const styles = StyleSheet.create({ column: { gap: 16 } })
