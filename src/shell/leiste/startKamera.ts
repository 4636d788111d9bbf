/** Where the member's choice to start on the camera is kept: "1", "0", or nothing yet. */
export const START_KAMERA = 'velun_start_kamera'

/** Without a choice of their own, members who only chat start on the camera. */
export const startMitKamera = (gespeichert: string | null, chatKonto: boolean): boolean =>
  gespeichert === '1' || (gespeichert === null && chatKonto)
