import { html } from 'hono/html'
import { NEUES_KONTO } from '../../mitglied'
import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import { jetzt } from '../../uhr'
import { konten as routen } from './konten'

const tabellen = {
  /** The accounts of companies, by member, and whose each is. */
  firmen: tabelle({ von: '' }, { wessen: { $: 'eigen', von: 'eigen' }, zwischen: true }),
}

/** One person may have a private account and those of companies. */
export const konten: Teil<typeof tabellen> = {
  tabellen,
  routen: [routen],
  demo: (zustand) => {
    zustand.mitglieder.bergrad = {
      id: 'bergrad',
      konto: {
        ...NEUES_KONTO,
        display_name: 'Bergrad GmbH',
        email: 'info@bergrad.example',
        nur_promoter: true,
        geburt_offen: false,
        einfache_ansicht: false,
        is_test: true,
      },
      nummer: '',
      geschlecht: '',
      geburtsdatum: '',
      zuletzt: jetzt(),
      funktionen: {},
    }
    zustand.konten.firmen.bergrad = { von: 'elif' }
  },
  entwicklung: {
    zeigen: () => html`<p>Elif hat auch ein Firmenkonto, die Bergrad GmbH: Konto → Meine Konten.</p>`,
  },
}
