/** Where the sound of a call comes out: at the ear, aloud, in a headset without or with a wire. */
export type Tonweg = 'hoerer' | 'lautsprecher' | 'bluetooth' | 'kopfhoerer'

export interface Tonwege {
  verfuegbar: readonly Tonweg[]
  /** Undefined where the device doesn't let an app choose. */
  aktiv?: Tonweg
}

/** What the notification says while a call runs. */
export interface Dienstworte {
  /** Of its kind, in the system's settings. */
  kanal: string
  titel: string
  text: string
  auflegen: string
}
