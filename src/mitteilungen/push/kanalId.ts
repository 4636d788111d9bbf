export interface Tonwahl {
  ton: boolean
  vibration: boolean
}

export const KANAL_VARIANTEN = ['', '_leise', '_ohne_vibration', '_still'] as const

/** The channel for chats that sound and vibrate so; the back end sends by the same name. */
export const kanalId = (stamm: string, { ton, vibration }: Tonwahl): string =>
  stamm + KANAL_VARIANTEN[(ton ? 0 : 1) + (vibration ? 0 : 2)]
