import { NARROW_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'

export const CARD_GAP = 16
const NARROWEST_CARD = 344

/** As few rows as the window allows, filled evenly; a card never outgrows a phone's. */
export const cardGrid = ({ cards, windowWidth }: { cards: number; windowWidth: number }) => {
  const room = windowWidth - 2 * CARD_GAP
  const fitting = Math.max(1, Math.floor((room + CARD_GAP) / (NARROWEST_CARD + CARD_GAP)))
  const rows = Math.ceil(cards / fitting)
  const columns = Math.ceil(cards / rows)
  const share = Math.floor((room - (columns - 1) * CARD_GAP) / columns)
  const cardWidth = Math.min(share, NARROW_CONTAINER_MAX_WIDTH)
  return { cardWidth, width: columns * cardWidth + (columns - 1) * CARD_GAP }
}
