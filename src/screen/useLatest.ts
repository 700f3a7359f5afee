import { useLayoutEffect, useRef } from 'react'

/** What a page or a part last drew with, for functions that are made once and run later. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value)
  useLayoutEffect(() => {
    latest.current = value
  })
  return latest
}
