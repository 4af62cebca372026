import { readFileSync } from 'node:fs'
import { projectFile } from '../projectFile'
import { type Outline, readOutline } from './outline'

/** Club → the name of its logo in the icon package. */
export const CLUB_MARKS: Readonly<Record<string, string>> = {
  MRB: 'ferry',
  QLH: 'post-lamp',
  TWK: 'rodent',
  OSB: 'lighthouse',
  BRC: 'beehive-outline',
  SLM: 'bullhorn',
  PNB: 'hammer-wrench',
  LKH: 'feather',
  VEL: 'cat',
  DNM: 'shovel',
  CRL: 'waves',
  HZF: 'corn',
  IRV: 'cog',
  CPR: 'paw',
  GRS: 'saw-blade',
  WXM: 'bell',
  FRH: 'dolphin',
  JNF: 'cow',
  KST: 'image-filter-hdr',
  NTH: 'weather-night',
  EMB: 'fire',
  YRG: 'gate',
  THB: 'compass-rose',
  OKM: 'tree',
  SRF: 'kite',
  PTA: 'anchor',
  MRK: 'shield-half-full',
  DSW: 'elephant',
  UMB: 'star-four-points',
  GLR: 'bow-arrow',
  INK: 'fish',
  WRN: 'sign-direction',
}

const read = new Map<string, Outline>()

/** An icon of the icon package, 24 units wide and high. */
export const outlineOf = (name: string): Outline => {
  const known = read.get(name)
  if (known) return known
  const drawing = readFileSync(projectFile(`node_modules/@mdi/svg/svg/${name}.svg`), 'utf8')
  const outline = readOutline(/ d="([^"]+)"/.exec(drawing)?.[1] ?? '')
  read.set(name, outline)
  return outline
}

export const clubMark = (abbreviation: string): Outline =>
  outlineOf(CLUB_MARKS[abbreviation] ?? 'football')

/** Moves and scales an outline: `size` is its width, x and y its centre. */
export const place = (outline: Outline, x: number, y: number, size: number): Outline =>
  outline.map((polygon) =>
    polygon.map((point) => ({
      x: x + ((point.x - 12) * size) / 24,
      y: y + ((point.y - 12) * size) / 24,
    })),
  )
