import type { Teil } from '../../Teil'
import { tabelle } from '../../tabelle'
import { aufraeumen } from '../aufraeumen'
import { adresseErbitten } from './adresseErbitten'
import { meinTelefon } from './meinTelefon'
import { sichern } from './sichern'
import type { Angebot, Ergaenzung } from './typen'
import { zusammen } from './zusammen'

const tabellen = {
  /** By the hash of the token that an answer brings along. */
  angebote: tabelle<Angebot>(
    { wer: '', anderes: '', code: false, bis: 0 },
    { wessen: { wer: 'intern', anderes: 'zugang' }, zwischen: true },
  ),
  /** By member. */
  ergaenzungen: tabelle<Ergaenzung>(
    { email: '', geburtsdatum: '', geschlecht: '', land: '', bis: 0 },
    { wessen: { $: 'eigen' } },
  ),
  /** The address that a member has typed and not proved yet. */
  adressen: tabelle({ email: '', bis: 0 }, { wessen: { $: 'eigen' } }),
  /** Which accounts are not theirs, as members have said. */
  fremde: tabelle<Record<string, true>>(
    {},
    {
      wessen: { $: 'eigen', '#': 'fremd' },
      zwischen: true,
      vereinen: (bleibt, geht) => void Object.assign(bleibt, geht),
    },
  ),
}

/** One person has one account: its number, what makes it full, and how two become one. */
export const einkonto: Teil<typeof tabellen> = {
  tabellen,
  nach: 'ohne',
  routen: [meinTelefon, sichern, zusammen],
  faellig: (zustand) => {
    const { adressen, angebote, ergaenzungen } = zustand.einkonto
    adresseErbitten(zustand)
    aufraeumen(adressen)
    aufraeumen(angebote)
    aufraeumen(ergaenzungen)
  },
}
