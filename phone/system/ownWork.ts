// Captured early, since benchmarks replace the phone's clock.
const { now } = Date

/** The clock of the machine that simulates the phone, in ms. */
export const machineNow = now

let spent = 0

/** Does work that a real phone would do outside the app's script. */
export const ownWork = <Result>(work: () => Result): Result => {
  const start = machineNow()
  try {
    return work()
  } finally {
    spent += machineNow() - start
  }
}

/** How long the simulated phone has done such work so far, in ms. */
export const ownWorkSoFar = () => spent
