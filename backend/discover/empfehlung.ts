import type { Empfehlung } from '../../src/chats/typen'
import { geht } from '../friends/zeigen'
import { zueinander } from '../friends/zueinander'
import { alterVon } from '../mitglieder/alter'
import type { Zustand } from '../zustand'
import { zeigbar } from './zeigbar'

/** Somebody whom a friend recommends, as far as the reader may know them: also as the one who did, or has met them since. */
export function empfehlungFuer(zustand: Zustand, ich: string, wer: string): Empfehlung {
  const mitglied = zustand.mitglieder[wer]
  const neu = zeigbar(zustand, ich, wer)
  if (!mitglied || !(neu || kennt(zustand, ich, wer))) return { name: '', weg: true }
  const alter = neu && alterVon(mitglied.geburtsdatum)
  return { name: mitglied.konto.display_name, alter: alter || undefined }
}

/** The two are friends, or write to each other. */
export const kennt = (zustand: Zustand, ich: string, wer: string): boolean =>
  zueinander(zustand, ich, wer) === 'verbunden' && !geht(zustand, wer)
