/** To so many friends and groups at once. */
export const KAMERA_ZIELE_MAX = 10
