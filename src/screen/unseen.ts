let isOn = false

/**
 * What is asked for inside loads unseen: no progress, no cover, no word about a failure, and the rows and their place
 * stay. For changes that come by themselves, while the user is busy with something else.
 */
export function unseen<Result>(ask: () => Result): Result {
  const before = isOn
  isOn = true
  try {
    return ask()
  } finally {
    isOn = before
  }
}

/** To be asked before anything is awaited. */
export const isUnseen = () => isOn
