export const KURZVIDEO_MAX_S = 60

/** Recorders stop a little late. */
export const KURZVIDEO_MAX_MS = KURZVIDEO_MAX_S * 1000 + 500

export const KURZVIDEO_TEXT_MAX = 150

export const KOMMENTAR_MAX = 300
