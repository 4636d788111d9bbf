/** Only a browser's router begins at an address. */
export function anfangVorgeben(_sonst: string): void {}

export function anfangMerken(_ziel: string | null): void {}

/** Whether this start begins at such an address. On a phone it may: only the account tells. */
export const beginntBei = (_adresse: string): boolean => true

/** The app has just been opened. */
export const NEU_GEOEFFNET: boolean = true
