import type { Gegenueber } from '../../src/chats/verlauf/typen'
import { hauptfoto } from '../profile/hauptfoto'
import type { Zustand } from '../zustand'
import { nameVon } from './bescheid'

/** Who somebody is, as each chat with them shows it. */
export const gegenueber = (zustand: Zustand, wer: string): Gegenueber => ({
  user: wer,
  name: nameVon(zustand, wer),
  foto: hauptfoto(zustand, wer),
})
