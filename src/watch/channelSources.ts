import type { LiveVideoState } from '@/domain/liveVideo/types'
import type { QorState } from '@/domain/qor/types'
import type { ConfigState } from '@/store/configSlice'

/** The data that decides which streams can be watched now. */
export interface ChannelSources {
  readonly configState: ConfigState
  readonly isKeyEnabled: (feature: string) => boolean
  readonly liveVideoState: Pick<LiveVideoState, 'liveStreams'>
  /** In epoch ms. */
  readonly now: number
  readonly qorState: QorState
}
