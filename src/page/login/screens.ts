/**
 * An empty record: it contributes no screens of its own.
 */
export const screens = {}
