const MIDNIGHT = '#011A36'
const BEAM = '#00AACC'
const GOLD = '#FFD500'
const DARK = '#7A6A1A'
const WHITE = '#FFFFFF'

const LAMPS = 44
/** Every fourth lamp is dark. The dark ones change, so the light seems to run around the frame. */
const LAMPS_APART = 4

const drawBeams = (context, { width, height }, second) => {
  context.fillStyle = MIDNIGHT
  context.fillRect(0, 0, width, height)
  context.fillStyle = BEAM
  for (const [index, foot] of [0.1, 0.5, 0.9].entries()) {
    const swing = Math.sin(second * 0.9 + index * 2) * width * 0.25
    const top = width * foot + swing
    context.globalAlpha = 0.22
    context.beginPath()
    context.moveTo(width * foot, height)
    context.lineTo(top - width * 0.16, 0)
    context.lineTo(top + width * 0.16, 0)
    context.fill()
  }
  context.globalAlpha = 1
}

/** Place of a lamp. `way` goes from 0 to 1, clockwise from the upper left corner. */
const lampAt = (way, { height, left, top, width }) => {
  const along = way * 2 * (width + height)
  if (along < width) return [left + along, top]
  if (along < width + height) return [left + width, top + along - width]
  if (along < 2 * width + height) return [left + 2 * width + height - along, top + height]
  return [left, top + 2 * (width + height) - along]
}

const drawLamps = (context, board, size, second) => {
  const turn = Math.floor(second * 8)
  for (let lamp = 0; lamp < LAMPS; lamp += 1) {
    const [x, y] = lampAt(lamp / LAMPS, board)
    context.fillStyle = (lamp + LAMPS * 100 - turn) % LAMPS_APART ? GOLD : DARK
    context.beginPath()
    context.arc(x, y, size * 0.011, 0, 2 * Math.PI)
    context.fill()
  }
}

/** Draws the sample ad: a billboard with lamps, in front of moving searchlights. */
export const drawBillboard = (context, { emblem, height, title, width }, second) => {
  const size = Math.min(width, height)
  const board = {
    height: size * 0.62,
    left: width / 2 - size * 0.45,
    top: height / 2 - size * 0.31,
    width: size * 0.9,
  }
  drawBeams(context, { height, width }, second)
  context.fillStyle = MIDNIGHT
  context.fillRect(board.left, board.top, board.width, board.height)
  drawLamps(context, board, size, second)
  const mark = size * 0.27
  context.drawImage(emblem, (width - mark) / 2, board.top + size * 0.06, mark, mark)
  context.fillStyle = WHITE
  context.textAlign = 'center'
  context.font = `${size * (0.142 + 0.006 * Math.sin(second * 3))}px wordmark`
  context.fillText(title, width / 2, board.top + size * 0.5)
}
