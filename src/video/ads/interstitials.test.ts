import { httpRequest } from '@/platform/network/http'
import { answering } from './fakeAnswers'
import { getInterstitialAdPositions, parseInterstitialsXml } from './interstitials'

jest.mock('@/platform/network/http')

const listOf = (breaks: string) =>
  `<?xml version="1.0"?><atv><body><interstitialGroup>${breaks}</interstitialGroup></body></atv>`

test.each([
  ['one', '<interstitial start="0" end="31"/>', [{ adDuration: 30, end: 30, start: 0 }]],
  [
    'several, with their times written out',
    '<interstitial><start>5</start><end>16</end></interstitial><interstitial start="60" end="71"/>',
    [
      { adDuration: 10, end: 15, start: 5 },
      { adDuration: 10, end: 70, start: 60 },
    ],
  ],
  ['none', '', []],
  ['one without an end', '<interstitial start="0"/>', []],
])('a stream’s list of breaks has %s', (_name, breaks, found) => {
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
    'with its breaks',
    { '/access': ACCESS, '/list': listOf('<interstitial start="0" end="31"/>') },
    { ...STREAM, interstitialAdPositions: [{ adDuration: 30, end: 30, start: 0 }] },
  ],
  ['whose list is missing', { '/access': ACCESS }, STREAM],
  ['whose list is torn', { '/access': ACCESS, '/list': '<atv' }, STREAM],
  ['that has no ads', { '/access': '#EXTM3U' }, undefined],
  ['out of reach', {}, undefined],
])('the play service leads to a stream %s', async (_name, answers, stream) => {
  serve(answers)
  expect(await getInterstitialAdPositions('/access')).toEqual(stream)
})
