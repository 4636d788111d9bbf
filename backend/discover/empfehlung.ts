import type { Empfehlung } from '../../src/chats/typen'
import { alterVon } from '../mitglieder/alter'
import type { Zustand } from '../zustand'
import { zeigbar } from './zeigbar'

/** Somebody whom a friend recommends, as far as the reader may know them. */
export function empfehlungFuer(zustand: Zustand, ich: string, wer: string): Empfehlung {
  const mitglied = zustand.mitglieder[wer]
  if (!mitglied || !zeigbar(zustand, ich, wer)) return { name: '', weg: true }
  return { name: mitglied.konto.display_name, alter: alterVon(mitglied.geburtsdatum) || undefined }
}
