/** Only a browser's router begins at an address. */
export function anfangVorgeben(_sonst: string): void {}

export function anfangMerken(_ziel: string | null): void {}

/** The app has just been opened. */
export const NEU_GEOEFFNET: boolean = true
