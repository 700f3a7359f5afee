import * as SecureStore from 'expo-secure-store'
import type { KeyValueStore } from '@/service/device'

/**
 * The protected storage takes letters, digits, ".", "-" and "_" in a key: every other character becomes "_" and its
 * code.
 */
const safe = (key: string) => `k${key.replace(/[^A-Za-z0-9.-]/gu, (sign) => `_${sign.codePointAt(0)?.toString(16)}_`)}`

/** Readable while the phone is locked, and on no other phone. */
const place = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }

export const credentials: KeyValueStore = {
  get: (key) => SecureStore.getItemAsync(safe(key)),
  set: (key, value) => SecureStore.setItemAsync(safe(key), value, place),
  remove: (key) => SecureStore.deleteItemAsync(safe(key)),
}

export const tokens = credentials
