import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import { nichts } from '../../trennung'
import { aufraeumen } from '../aufraeumen'
import { gilt } from '../sitzungen'
import { anbieterseite } from './anbieterseite'
import { mitAnderem } from './sozial'
import type { Vorregistrierung } from './typen'

const tabellen = {
  /** By provider and its own id of the person, with the sign-in that was last made by it. */
  verbunden: tabelle({ mitglied: '', anmeldung: '' }, { wessen: { mitglied: 'intern' } }),
  /** New people whose form is open, by the hash of its token. */
  offene: tabelle({ bis: 0 } as Vorregistrierung, { wessen: { mitglied: 'zugang' }, fluechtig: true }),
  /** By their hash. */
  nonces: tabelle({ bis: 0 }, { wessen: {}, fluechtig: true }),
}

/** Accounts that people have elsewhere. */
export const sozial: Teil<typeof tabellen> = {
  tabellen,
  nach: {
    ...nichts('block', 'ende', 'hinaus', 'raumWeg', 'abgesagt', 'promoterende', 'geloescht', 'vereint'),
    /** Somebody else may read that mailbox by now. Who has no other way in comes back by it. */
    abgemeldet(zustand, { wer }) {
      const { verbunden } = zustand.sozial
      if (!zustand.mitglieder[wer]?.konto.email) return
      for (const [id, { mitglied, anmeldung }] of Object.entries(verbunden)) {
        if (mitglied === wer && !gilt(zustand, anmeldung)) delete verbunden[id]
      }
    },
  },
  routen: [mitAnderem],
  faellig: ({ sozial: { offene, nonces } }) => {
    aufraeumen(offene)
    aufraeumen(nonces)
  },
  entwicklung: { routen: anbieterseite },
}
