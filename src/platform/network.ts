import { addNetworkStateListener, NetworkStateType } from 'expo-network'

/** Calls whenever the connection has gone; returns the function that ends it. */
export function onNetworkLost(lost: () => void): () => void {
  let was: NetworkStateType | undefined
  const subscription = addNetworkStateListener(({ type }) => {
    if (type === NetworkStateType.NONE && was !== type) lost()
    was = type
  })
  return () => subscription.remove()
}
