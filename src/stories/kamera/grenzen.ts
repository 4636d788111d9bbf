/** To so many friends and groups at once. */
export const KAMERA_ZIELE_MAX = 10

/** So long a camera takes to let go. Whoever opens another before then loses it to the end of the first. */
export const FREI_MS = 300
