/**
 * Draws a night game, with nothing remembered between frames: the picture follows from the clip's
 * size and the second alone, so frames can be drawn in any order. `drawStadium` paints from back
 * to front, with stands, field, goal, the ball and its trail, and finally the title over
 * everything. The first kick starts at `OPENING`, and `ballAt` turns the time since then into a
 * place and a size.
 */
const MIDNIGHT = '#011A36'
const STANDS = '#06284C'
const GRASS = '#00572B'
const MOWN = '#0A6636'
const FLOODLIGHT = '#CFF4FC'
const LEATHER = '#B5562A'
const WHITE = '#FFFFFF'

/** Seconds from one kick to the next. */
export const FLIGHT = 3
/** Seconds before the first kick, while the title is shown. */
export const OPENING = 2

const clamp = (value) => Math.min(1, Math.max(0, value))

const drawStands = (context, width, horizon) => {
  context.fillStyle = MIDNIGHT
  context.fillRect(0, 0, width, horizon)
  context.fillStyle = STANDS
  context.fillRect(0, horizon * 0.62, width, horizon * 0.38)
  context.fillStyle = FLOODLIGHT
  for (const side of [0.12, 0.88]) {
    for (let lamp = 0; lamp < 8; lamp += 1) {
      // Two rows of four lamps. The offsets run from -19.5 to 19.5 pixels around the middle,
      // whatever the size of the canvas.
      const x = width * side + ((lamp % 4) - 1.5) * 13
      context.beginPath()
      context.arc(x, horizon * 0.22 + Math.floor(lamp / 4) * 13, 4.5, 0, 2 * Math.PI)
      context.fill()
    }
  }
}

const drawField = (context, width, height, horizon) => {
  const middle = width / 2
  // The field is 1.1 widths across at the horizon and 2.6 at the bottom. With a width of 640, its
  // left edge runs from -32 to -512, so the grass fills the picture.
  const stripes = 10
  // The lines meet at a vanishing point behind the stands.
  const at = (edge, depth) => middle + (edge - 0.5) * width * (depth ? 1.1 : 2.6)
  for (let stripe = 0; stripe < stripes; stripe += 1) {
    const [left, right] = [stripe / stripes, (stripe + 1) / stripes]
    context.fillStyle = stripe % 2 ? GRASS : MOWN
    context.beginPath()
    context.moveTo(at(left, 1), horizon)
    context.lineTo(at(right, 1), horizon)
    context.lineTo(at(right, 0), height)
    context.lineTo(at(left, 0), height)
    context.fill()
  }
  context.strokeStyle = 'rgba(255, 255, 255, 0.55)'
  context.lineWidth = 2
  // Starts at 1 because the field's outer edges lie outside the picture.
  for (let line = 1; line < stripes; line += 1) {
    context.beginPath()
    context.moveTo(at(line / stripes, 1), horizon)
    context.lineTo(at(line / stripes, 0), height)
    context.stroke()
  }
}

const drawGoal = (context, x, horizon, size) => {
  context.strokeStyle = '#FFD500'
  context.lineWidth = size / 14
  context.beginPath()
  context.moveTo(x, horizon + size * 0.25)
  context.lineTo(x, horizon - size * 0.3)
  // Lifts the pen, so that the foot and the fork above it are one path with one stroke.
  context.moveTo(x - size / 2, horizon - size * 1.3)
  context.lineTo(x - size / 2, horizon - size * 0.3)
  context.lineTo(x + size / 2, horizon - size * 0.3)
  context.lineTo(x + size / 2, horizon - size * 1.3)
  context.stroke()
}

const drawBall = (context, { x, y }, length, turn) => {
  // The ball is drawn around its own centre, lying flat. Without the `restore` at the end, its
  // shift and turn would also move the title.
  context.save()
  context.translate(x, y)
  context.rotate(turn)
  context.fillStyle = LEATHER
  context.beginPath()
  context.moveTo(-length / 2, 0)
  // A curve reaches half the height of its control point, so the ball is 0.6 times as thick as it
  // is long.
  context.quadraticCurveTo(0, -length * 0.6, length / 2, 0)
  context.quadraticCurveTo(0, length * 0.6, -length / 2, 0)
  context.fill()
  context.strokeStyle = WHITE
  context.lineWidth = length / 16
  context.beginPath()
  context.moveTo(-length * 0.18, 0)
  context.lineTo(length * 0.18, 0)
  for (const lace of [-0.12, 0, 0.12]) {
    context.moveTo(length * lace, -length * 0.07)
    context.lineTo(length * lace, length * 0.07)
  }
  context.stroke()
  context.restore()
}

/** Position of the ball, which flies through the posts from a corner of the field. */
const ballAt = (second, width, height, horizon) => {
  // Even flights start on the left, odd ones on the right.
  const flight = Math.floor(second / FLIGHT)
  // The ball arrives after 85% of the flight, 2.55 of 3 seconds, and then stays there until the
  // next kick.
  const way = clamp((second % FLIGHT) / (FLIGHT * 0.85))
  const start = width * (flight % 2 ? 0.92 : 0.08)
  // Less than half a wave, so the ball is still up when it arrives: sin(0.8π) is 0.59, which puts
  // it about 13% of the height above the horizon, between the posts and over the bar.
  const rise = Math.sin(way * Math.PI * 0.8)
  return {
    x: start + (width / 2 - start) * way,
    y: height * 0.94 + (horizon - height * 0.94) * way - rise * height * 0.22,
    near: 1 - way * 0.72,
  }
}

const drawTitle = (context, { emblem, title, width, height }, second) => {
  // Stays 1 during the opening, then falls to 0 within half a second: 0.5 at second 2.25. From
  // then on the title is still drawn, but can't be seen.
  const alone = 1 - clamp((second - OPENING) / 0.5)
  const size = Math.min(width, height)
  context.fillStyle = `rgba(1, 26, 54, ${alone})`
  context.fillRect(0, 0, width, height)
  context.globalAlpha = alone
  const mark = size * 0.36 * (0.9 + 0.1 * clamp(second))
  context.drawImage(emblem, (width - mark) / 2, height * 0.44 - mark / 2, mark, mark)
  context.fillStyle = WHITE
  context.font = `${size * 0.11}px wordmark`
  context.textAlign = 'center'
  context.fillText(title, width / 2, height * 0.44 + size * 0.36)
  // The context is used again for the next frame, which would otherwise be drawn with the title's
  // transparency.
  context.globalAlpha = 1
}

/** Draws one frame of a clip: kicks in a game at night. */
export const drawStadium = (context, clip, second) => {
  const { width, height } = clip
  const horizon = height * 0.5
  const size = Math.min(width, height)
  drawStands(context, width, horizon)
  drawField(context, width, height, horizon)
  drawGoal(context, width / 2, horizon, size * 0.24)
  const kicked = second - OPENING
  if (kicked > 0) {
    // The oldest spot comes first and is the faintest: opacity 0.11, then 0.19 and 0.27. Times
    // before the kick are held at 0, since a negative one would count as an odd flight and put the
    // spot in the wrong corner.
    for (const ago of [0.24, 0.16, 0.08]) {
      const { x, y, near } = ballAt(Math.max(0, kicked - ago), width, height, horizon)
      context.fillStyle = `rgba(255, 255, 255, ${0.35 - ago})`
      context.beginPath()
      context.arc(x, y, size * 0.02 * near, 0, 2 * Math.PI)
      context.fill()
    }
    const ball = ballAt(kicked, width, height, horizon)
    drawBall(context, ball, size * 0.2 * ball.near, kicked * 7)
  }
  drawTitle(context, clip, second)
}
