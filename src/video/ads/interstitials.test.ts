/*
 * Checks how a stream's ad breaks are read, first from the XML text alone and then through the two
 * requests that fetch the play service's answer and the list it names. The second table swaps the
 * faked replies for each case, so an address that a case leaves out counts as unreachable. A lost
 * list costs only the ad breaks, while a lost answer costs the whole stream.
 */
import { httpRequest } from '@/platform/network/http'
import { answering } from '@/testing/video/fakeAnswers'
import { getInterstitialAdPositions, parseInterstitialsXml } from './interstitials'

const listOf = (breaks: string) =>
  `<?xml version="1.0"?><atv><body><interstitialGroup>${breaks}</interstitialGroup></body></atv>`

// The first case ends at 31 - 1 = 30 and so lasts 30 - 0 = 30. Without an end the length can't
// come out above 0, so the filter drops that break.
test.each([
  ['one', '<interstitial start="0" end="31"/>', [{ adDuration: 30, end: 30, start: 0 }]],
  [
    'several, with their times as elements',
    '<interstitial><start>5</start><end>16</end></interstitial><interstitial start="60" end="71"/>',
    [
      { adDuration: 10, end: 15, start: 5 },
      { adDuration: 10, end: 70, start: 60 },
    ],
  ],
  ['none', '', []],
  ['one without an end, which is left out', '<interstitial start="0"/>', []],
])('the ad breaks in a stream’s list: %s', (_name, breaks, found) => {
  expect(parseInterstitialsXml(listOf(breaks))).toEqual(found)
})

const serve = (answers: Readonly<Record<string, string>>) =>
  jest.mocked(httpRequest).mockImplementation(answering(answers))

const ACCESS = JSON.stringify({
  interstitials: '/list',
  master_m3u8: '/main.m3u8',
  session_id: 's',
})
const STREAM = { interstitialAdPositions: [], masterM3u8: '/main.m3u8', sessionId: 's' }

test.each([
  [
    'is found with its ad breaks',
    { '/access': ACCESS, '/list': listOf('<interstitial start="0" end="31"/>') },
    { ...STREAM, interstitialAdPositions: [{ adDuration: 30, end: 30, start: 0 }] },
  ],
  ['is found even if its list of ads is missing', { '/access': ACCESS }, STREAM],
  ['is found even if its list of ads is cut off', { '/access': ACCESS, '/list': '<atv' }, STREAM],
  ['without ads in it gives `undefined`', { '/access': '#EXTM3U' }, undefined],
  ['that is unreachable gives `undefined`', {}, undefined],
])('a stream %s', async (_name, answers, stream) => {
  serve(answers)
  expect(await getInterstitialAdPositions('/access')).toEqual(stream)
})
