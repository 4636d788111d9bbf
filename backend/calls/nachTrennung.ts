import { type Nach, nichts } from '../trennung'
import { verlassen } from './anruf'
import { ablehnen, gehen, laufendeGruppen } from './gruppe/gruppenanruf'

export const nach: Nach = {
  ...nichts('block', 'ende', 'raumWeg', 'abgesagt', 'promoterende', 'geloescht', 'vereint'),
  hinaus(zustand, { wer, raum }) {
    for (const anruf of laufendeGruppen(zustand)) {
      if (anruf.gruppe !== raum) continue
      ablehnen(anruf, wer)
      gehen(zustand, anruf, wer)
    }
  },
  /** No device of theirs is left that could hang up. Of several, that one may not be in the call. */
  abgemeldet(zustand, { wer, von }) {
    if (von === undefined) verlassen(zustand, wer)
  },
}
