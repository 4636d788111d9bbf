/**
 * Nobody is led to the camera while it has no screen. Whoever builds that screen removes this file, and the
 * compiler names the places.
 */
export const KAMERA_STEHT: boolean = false
