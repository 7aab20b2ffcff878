/** The device's clock in milliseconds. Whoever waits, measures or throttles asks here, so that a test can put its own time in place. */
export const Clock = { now: (): number => Date.now() };
