/*
 * Describes rosters, which hold a club and its persons for a season, and the history of clubs over
 * seasons. Both are paged, and both reuse one venue record.
 */
import { defineModel } from '../../defineModel'
import { PERSON_STATUS, POSITION, POSITION_GROUP, shared } from './shared'

/**
 * `TeamHistoryTeams` repeats the members of `RostersTeam` and adds `season` and `teamType`, so a
 * new club member has to be written in both.
 */
export const rosters = defineModel(
  {
    Rosters: 'rosters:[RostersRosters] pagination:PageToken',
    RostersRosters: 'season team:RostersTeam persons:[RostersPersons]',
    RostersTeam: `id abbreviation fullName conferenceAbbr conferenceFullName currentLogo
      divisionFullName league location nickName venues:[RostersTeamVenues]`,
    RostersTeamVenues: 'id name',
    RostersPersons: `id collegeNames displayName birthDate:day firstName commonFirstName vextId
      headshot height internationalExempt jerseyNumber lastName qorExperience position=${POSITION}
      positionGroup=${POSITION_GROUP} status=${PERSON_STATUS} weight`,
    TeamHistory: 'teams:[TeamHistoryTeams] pagination:PageToken',
    TeamHistoryTeams: `id season abbreviation fullName teamType=PRO|TEAM conferenceAbbr
      conferenceFullName currentLogo divisionFullName league location nickName
      venues:[RostersTeamVenues]`,
  },
  shared,
)
