/*
 * Describes the draft: its days, prospects, picks, team needs and current state. DraftPerson
 * appears both in a plain page of persons and inside each result of a search by name, so a change
 * to it affects both.
 */
import { defineModel } from '@/api/gateway/defineModel'
import { shared } from '@/api/gateway/football/models/shared'

/**
 * DraftState consists of just these fields, and PickReport begins with them before it adds days,
 * picks and pagination. A field added here appears in both.
 */
const STATE = `year currentDay currentOverall currentPick currentRound
  draftState=PRE|IN|ACTIVE|POST teamOnTheClock`

export const draft = defineModel(
  {
    DaysResponse: 'days:[Day]',
    Day: 'year day firstPick lastPick',
    DraftPersonsResponse: 'persons:[DraftPerson] pagination:PageToken',
    DraftPerson: `year personId teamId bio collegeClass draftGrade draftNumberOverall draftPosition
      draftProjection draftRound grade headshot height qorComparison overview pickAnalysis position
      profileAuthor sourcesTellUs strengths weaknesses weight`,
    PersonSearchResults: 'personSearchResults:[PersonSearchResult] pagination:PageToken',
    PersonSearchResult: 'displayName draftPerson:DraftPerson',
    PicksResponse: 'picks:[Pick] pagination:PageToken',
    Pick: `year draftRound draftPosition draftNumberOverall personId pickIsIn teamId tradeNote
      tweetSent`,
    DraftState: STATE,
    PickReport: `${STATE} days:[Day] picks:[Pick] pagination:PageToken`,
    TeamNeedsResponse: 'teams:[TeamNeeds] pagination:PageToken',
    TeamNeeds: 'teamId year analysis positionNeeds',
  },
  shared,
)
