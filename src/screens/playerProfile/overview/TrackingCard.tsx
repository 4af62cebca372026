import { setting } from '@/config/environment/hosts'
import { formattedDate } from '@/util/dates'
import { KinetiqStatsCard } from './KinetiqStatsCard'
import { Paragraph } from './Paragraph'
import type { TrackingNote } from './playerNews'

/** The website of the player tracking. */
const KINETIQ_SITE = setting('KINETIQ_SITE', 'kinetiq.qor.example')

const UPDATED = "'Updated' EEEE, MMM. d 'at' h:mm a"

/** A note from the player tracking: a pro and a con, or a few paragraphs. */
export const TrackingCard = (note: TrackingNote) => {
  const { fanFriendlyTitle, notes, publishedTimestamp, sentenceOffense, title } = note
  return (
    <KinetiqStatsCard
      footer={notes.length ? formattedDate(publishedTimestamp, UPDATED) : KINETIQ_SITE}
      imageUrl={note.imageUrl}
      week={note.week}
    >
      {sentenceOffense ? (
        <>
          <Paragraph strong>{fanFriendlyTitle}</Paragraph>
          <Paragraph>{sentenceOffense}</Paragraph>
          <Paragraph strong>{fanFriendlyTitle && 'The Flip Side'}</Paragraph>
          <Paragraph>{note.sentenceDefense}</Paragraph>
        </>
      ) : null}
      {notes.length ? <Paragraph strong>{title}</Paragraph> : null}
      {notes.map((point, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the paragraphs have no ids
        <Paragraph key={index}>{point.trim()}</Paragraph>
      ))}
    </KinetiqStatsCard>
  )
}
