/** For tests with fake timers: lets the time pass that an action waits for. */
export async function untilEnded<Result>(action: Result): Promise<Awaited<Result>> {
  let isOver = false
  const end = () => {
    isOver = true
  }
  Promise.resolve(action).then(end, end)
  while (!isOver) await jest.advanceTimersByTimeAsync(100)
  return await action
}
