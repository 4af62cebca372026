/*
 * Describes combine profiles and the ranking matrix of a profile. A profile holds each exercise as
 * a small record with a designation and one measure: repetitions for the bench press, inches for
 * the jumps, seconds for the rest. Matrix entries pair a rank with an attribute, whose type is one
 * of a fixed list of names.
 */
import { defineModel } from '@/api/gateway/defineModel'
import { POSITION_GROUP, shared } from '@/api/gateway/football/models/shared'

// The combine has its own list of positions.
const POSITION = 'C|CB|DB|DE|DT|EDGE|FB|G|ILB|K|LB|LS|NT|OL|OLB|OT|P|QB|RB|SAF|ST|TE|WR'
/**
 * Shared by all four kinds of exercise results, so each of them says whether it is official.
 */
const DESIGNATION = 'designation=OFFICIAL|UNOFFICIAL'

/**
 * Six timed exercises use CombineProfileFortyYardDash, not just the dash, so a field added to it
 * appears in the shuttles, the split and the cone drill too. The attribute types are spelled like
 * BenchPress, while requests for rankings use BENCH_PRESS, so the two can't be compared directly.
 */
export const combine = defineModel(
  {
    CombineProfiles: 'combineProfiles:[CombineProfile] pagination:PageToken',
    CombineProfile: `id year person:CombineProfilePerson armLength athleticismScore
      benchPress:CombineProfileBenchPress broadJump:CombineProfileBroadJump bio collegeClass
      draftGrade draftProjection fortyYardDash:CombineProfileFortyYardDash grade handSize? headshot
      height qorComparison overview productionScore profileAuthor
      proFortyYardDash:CombineProfileFortyYardDash sixtyYardShuttle:CombineProfileFortyYardDash
      sizeScore sourcesTellUs strengths tenYardSplit:CombineProfileFortyYardDash
      threeConeDrill:CombineProfileFortyYardDash twentyYardShuttle:CombineProfileFortyYardDash
      weaknesses combineAttendance position=${POSITION} positionGroup=${POSITION_GROUP}
      verticalJump:CombineProfileVerticalJump weight`,
    CombineProfilePerson: 'id displayName esbId firstName lastName hometown collegeNames',
    CombineProfileBenchPress: `${DESIGNATION} repetitions`,
    CombineProfileBroadJump: `${DESIGNATION} inches`,
    CombineProfileFortyYardDash: `${DESIGNATION} seconds`,
    CombineProfileVerticalJump: `${DESIGNATION} inches`,

    CombineProfileRankingMatrix: 'id attributes:[CombineRanking]',
    CombineRanking: 'rank attribute:CombineAttribute',
    CombineAttribute: 'type:CombineAttributeType value',
    CombineAttributeType: `= AthleticismScore BenchPress BroadJump DraftGrade FortyYardDash Grade
      ProductionScore ProFortyYardDash SixtyYardShuttle SizeScore TenYardSplit ThreeConeDrill
      TwentyYardShuttle VerticalJump`,
  },
  shared,
)
