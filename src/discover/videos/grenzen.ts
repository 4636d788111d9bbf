/** A short video lasts a minute; recorders stop a little late. */
export const KURZVIDEO_MAX_MS = 60_500

export const KURZVIDEO_TEXT_MAX = 150

export const KOMMENTAR_MAX = 300
