import { NEUES_KONTO } from '../../mitglied'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'

/** The account of a company, which recommends the app and meets nobody; one gets into it by that of whose it is. */
export function firmenkonto({ mitglieder, konten }: Zustand, id: string, name: string, von: string): void {
  const { language = 'de', country = 'CH' } = mitglieder[von]?.konto ?? {}
  mitglieder[id] = {
    id,
    konto: {
      ...NEUES_KONTO,
      ...{ display_name: name, language, country },
      ...{ nur_promoter: true, geburt_offen: false, einfache_ansicht: false },
    },
    ...{ nummer: '', geschlecht: '', geburtsdatum: '', zuletzt: jetzt(), funktionen: {} },
  }
  konten.firmen[id] = { von }
}
