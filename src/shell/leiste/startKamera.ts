/** Where the member's choice to start on the camera is kept: "1", "0", or nothing yet. */
export const START_KAMERA = 'velun_start_kamera'

/**
 * Without a choice of their own, members who only chat start on the camera, but not before the inbox has greeted them:
 * that is what they have come for.
 */
export const startMitKamera = (gespeichert: string | null, chatKonto: boolean, begruesst = true): boolean =>
  gespeichert === '1' || (gespeichert === null && chatKonto && begruesst)
