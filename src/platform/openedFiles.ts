/** The folder of the cache for files that other apps show; they are to go with the session. */
export const openedFiles = 'opened'
