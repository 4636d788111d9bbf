import { html } from 'hono/html'
import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import { firmenkonto } from './firma'
import { konten as routen } from './konten'

const tabellen = {
  /** The accounts of companies, by member, and whose each is. */
  firmen: tabelle({ von: '' }, { wessen: { $: 'eigen', von: 'eigen' }, zwischen: true }),
}

/** One person may have a private account and those of companies. */
export const konten: Teil<typeof tabellen> = {
  tabellen,
  nach: 'ohne',
  routen: [routen],
  demo: (zustand) => {
    firmenkonto(zustand, 'bergrad', 'Bergrad GmbH', 'elif')
    Object.assign(zustand.mitglieder.bergrad?.konto ?? {}, { email: 'info@bergrad.example', is_test: true })
  },
  entwicklung: {
    zeigen: () => html`<p>Elif hat auch ein Firmenkonto, die Bergrad GmbH: Konto → Meine Konten.</p>`,
  },
}
