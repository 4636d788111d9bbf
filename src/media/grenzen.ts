/** So many photos and videos a member picks and sends at once. */
export const ALBUM_MAX = 30

/** A video in a chat has 30 seconds; recorders stop a little late. */
export const VIDEO_MAX_MS = 30_500

/** The camera sends films of three minutes, and records one of them in its viewfinder. */
export const KAMERA_MAX_S = 180
export const AUFNAHME_MAX_S = 60

/** So many seconds a snap shows; 0 is until it is closed. */
export const SNAP_ZEITEN = [1, 3, 5, 10, 0] as const

/** The longest caption. */
export const BILDTEXT_MAX = 1500

/** So long the media of a chat are kept. */
export const MEDIEN_TAGE = 30

/** A voice message ends by itself after two minutes. */
export const SPRACHE_MAX_S = 120
