/*
 * Checks the text of an invitation to a league, with and without a password in its link.
 */
import { createVuzazadStore } from '@/store/getStore'
import { currentGameId, sampleLeague, sampleReply } from '@/testing/league/sampleReply'
import { invitationTo } from './inviteFriends'
import { reduceUserLeagues } from './replies'

/**
 * A real store supplies complete slices, so the test needs to replace only the leagues, the links
 * and the user.
 */
const { leagueState, userState } = createVuzazadStore().getState()
const vuzazad = { loginUser: { isUserLoggedIn: true, vuzazadUser: { userId: '1' } } }
const leagues = reduceUserLeagues(sampleReply({ [currentGameId]: [sampleLeague('7')] }))

const messageFor = (link: string) =>
  invitationTo({
    analytics: { linkModule: '', linkName: '', linkType: '' },
    leagueId: '7',
    leagueState: { ...leagueState, ...leagues, joinLeagueUrls: { 7: link } },
    userState: { ...userState, vuzazad },
  })

test('an invitation has the league’s name, its password and the link to join', () => {
  // The link came with the campaign 'mail', which is replaced rather than joined by a second one.
  // The password is read from the link.
  expect(messageFor('https://league.test/join?leaguePassword=blue42&campaign=mail')).toEqual({
    title: 'Ann invited you to join their QOR Razedod League, League 7.',
    message: `Join my QOR Razedod league, League 7.

League ID: 7
Password: blue42

Click to sign up: https://league.test/join?leaguePassword=blue42&campaign=Vuzazad_App_Custom_Invite`,
  })
})

test('an invitation to a league without a password doesn’t mention one', () => {
  // Index 3 is the line after the league's id, where the password would be. It stays as an empty
  // line.
  expect(messageFor('https://league.test/join').message.split('\n')[3]).toBe('')
})
