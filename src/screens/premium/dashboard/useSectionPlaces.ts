/*
 * Collects the positions of the dashboard's sections from layout events, and scrolls the page to a
 * section on request. The header's height and the sections' offsets arrive separately and in any
 * order. Once all are known, the section of the link is opened.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import type { VirtualizedScrollViewHandle } from '@/components/scroll/VirtualizedScrollView'
import { hasMotion } from '@/platform/system/motion'
import { areAllKnown, getPlace, type Places, SECTIONS, type Section } from './sections'

const UNKNOWN: Places = { offsets: {}, start: undefined }

/** Measures the sections and scrolls to them, first to `asked`, the section of a link. */
export const useSectionPlaces = (asked: string, onArrive: () => void) => {
  const page = useRef<VirtualizedScrollViewHandle>(null)
  const [places, setPlaces] = useState(UNKNOWN)

  // Does nothing for a section that hasn't been measured.
  const goTo = (section: Section) => {
    const y = getPlace(places, section)
    if (y !== undefined) page.current?.scrollTo({ animated: hasMotion(), y })
  }
  // An effect event sees the latest `places` and `asked` without being a dependency of the effect.
  // `asked` has to be in lower case to match, and if it names no section, `onArrive` isn't called.
  const followLink = useEffectEvent(() => {
    const section = SECTIONS.find((name) => name.toLowerCase() === asked)
    if (!section) return
    onArrive()
    goTo(section)
  })
  const isMeasured = areAllKnown(places)
  // Later layouts change `places` but leave `isMeasured` true, so they don't pull the user back to
  // the linked section.
  useEffect(() => {
    if (isMeasured) followLink()
  }, [isMeasured])

  const measureHeader = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setPlaces((held) => ({ ...held, start: layout.height }))
  // Several layout events can come before the next render. Each update builds on the held state,
  // so none overwrites another's offset.
  const measure =
    (section: Section) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setPlaces((held) => ({ ...held, offsets: { ...held.offsets, [section]: layout.y } }))

  return { goTo, measure, measureHeader, page, places }
}
