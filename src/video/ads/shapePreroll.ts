/*
 * Converts the loosely typed ad settings of a playlist's video into `PrerollSettings`, with a
 * table that gives each field its own converter.
 */
import { decimal, isTrue, text, texts } from '@/util/conversions'
import { recordAt, shapeRecord, whenPresent, whenSet } from '@/util/shapeRecord'
import type { PrerollSettings } from './adConfig'

/**
 * `targeting` and `prerollAdTag` read many of these keys by the same names, so a key renamed here
 * would no longer reach the ad request. `test` keeps a string as it is and turns other values into
 * a boolean: "abc" stays "abc", 1 becomes true.
 */
const PREROLL = {
  adsRequestTimeout: whenSet(decimal),
  an: whenSet(text),
  appBundleId: whenSet(text),
  bitrate: whenSet(decimal),
  categoryId: whenSet(text),
  ciuSzs: whenSet(text),
  club: whenSet(text),
  contentFirst: whenPresent(isTrue),
  country: whenSet(text),
  descriptionUrl: whenSet(text),
  device: whenSet(text),
  frequency: whenSet(decimal),
  gameIds: whenSet(texts),
  iu: whenSet(text),
  maxAdDuration: whenSet(decimal),
  msid: whenSet(text),
  partner: whenSet(text),
  players: whenSet(texts),
  s1: whenSet(text),
  s2: whenSet(text),
  s3: whenSet(text),
  s4: whenSet(text),
  s5: whenSet(text),
  serveNonPersonalizedAds: whenPresent(isTrue),
  slot: whenSet(text),
  tagUserAsUnderTheAgeOfConsent: whenPresent(isTrue),
  teams: whenSet(texts),
  test: whenSet((sent) => (typeof sent === 'string' ? sent : Boolean(sent))),
  url: whenSet(text),
  vid: whenSet(text),
}

/** The ad settings of a video in a playlist. */
export const shapePreroll = (sent: unknown): PrerollSettings => shapeRecord(PREROLL, recordAt(sent))
