// Read in one piece: what two pieces share, the browser reads before the first view.
export { VerticalPlayer } from './vertical/VerticalPlayer'
export { WidePlayer } from './wide/WidePlayer'
