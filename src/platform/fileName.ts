import { Tool } from '@/service/Tool'

/** Signs that would end a name early, lead out of its folder or make it read differently. */
const unsafe = /[\u0000-\u001f\u007f-\u009f\u200b-\u200f\u202a-\u202e\u2066-\u2069<>:"|?*]/g

/**
 * Names of files come from other people: only the last part of a path is kept, and nothing that a folder can't hold.
 */
export function safeFileName(name: string | null | undefined): string {
  const [last = ''] = (name ?? '').split(/[\\/]/).slice(-1)
  // The end is kept, for there stands the type.
  const safe = last
    .replace(unsafe, '_')
    .replace(/^[\s.]+/, '')
    .trimEnd()
    .slice(-80)
  return safe || Tool.randomstring(5)
}

/** A name for a picture of which only the address is known. */
export function pictureNameAt(address: string): string {
  const [, name] = /^https?:[^?#]*\/([^/?#]+\.\w+)(?:[?#]|$)/.exec(address) ?? []
  return name ? safeFileName(name) : `${Tool.randomstring(5)}.png`
}
