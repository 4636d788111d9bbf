import { aufraeumen } from '../../auth/aufraeumen'
import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import { nichts } from '../../trennung'
import { nameBehalten } from './freierName'

const tabellen = {
  /** By the hash of an @name that was given up: whose it was, and how long nobody else gets it. */
  fruehere: tabelle({ wer: '', bis: 0 }, { wessen: { wer: 'fremd' } }),
}

/** The @names by which members are found. */
export const benutzernamen: Teil<typeof tabellen> = {
  tabellen,
  nach: {
    ...nichts('block', 'ende', 'hinaus', 'raumWeg', 'abgesagt', 'abgemeldet', 'promoterende'),
    geloescht: (zustand, { wer }) => nameBehalten(zustand, wer),
    vereint: (zustand, { wer }) => nameBehalten(zustand, wer),
  },
  faellig: ({ benutzernamen }) => aufraeumen(benutzernamen.fruehere),
}
