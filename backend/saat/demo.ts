import type { Teamrolle } from '../../src/texts/kennungen/teamrollen'
import type { Mitglied } from '../mitglied'

interface Person {
  id: string
  name: string
  geschlecht: 'frau' | 'mann'
  geburtsdatum: string
  /** What tells this member apart from the others, for whoever tries the app. */
  besonders?: string
  /** Days since the last visit. */
  tageWeg?: number
  konto?: Partial<Mitglied['konto']>
  teamrolle?: Teamrolle
}

/** The demo members; their numbers follow this order. */
export const DEMO: readonly Person[] = [
  { id: 'lea', name: 'Lea', geschlecht: 'frau', geburtsdatum: '1996-04-12' },
  { id: 'noah', name: 'Noah', geschlecht: 'mann', geburtsdatum: '1993-09-30' },
  { id: 'mia', name: 'Mia', geschlecht: 'frau', geburtsdatum: '1999-01-22' },
  { id: 'luca', name: 'Luca', geschlecht: 'mann', geburtsdatum: '1988-06-03' },
  {
    id: 'ruth',
    name: 'Ruth',
    geschlecht: 'frau',
    geburtsdatum: '1966-11-17',
    besonders: 'einfache Ansicht',
    konto: { einfache_ansicht: true },
  },
  {
    id: 'jonas',
    name: 'Jonas',
    geschlecht: 'mann',
    geburtsdatum: '1997-02-08',
    besonders: 'nur Chat',
    konto: { nur_chat: true },
  },
  {
    id: 'elif',
    name: 'Elif',
    geschlecht: 'frau',
    geburtsdatum: '1991-08-25',
    besonders: 'auch Promoterin, noch ohne Selfie',
  },
  {
    id: 'beat',
    name: 'Beat',
    geschlecht: 'mann',
    geburtsdatum: '1979-12-05',
    besonders: 'nur Promoter',
    konto: { nur_promoter: true },
  },
  {
    id: 'chiara',
    name: 'Chiara',
    geschlecht: 'frau',
    geburtsdatum: '1994-05-19',
    besonders: 'lange nicht da: zweiter Code per E-Mail',
    tageWeg: 400,
  },
  {
    id: 'samuel',
    name: 'Samuel',
    geschlecht: 'mann',
    geburtsdatum: '1985-03-14',
    besonders: 'noch nicht nach der einfachen Ansicht gefragt',
    konto: { einfache_ansicht: null },
  },
  {
    id: 'vera',
    name: 'Vera',
    geschlecht: 'frau',
    geburtsdatum: '1990-10-09',
    besonders: 'vom VELUN Team',
    teamrolle: 'intern',
  },
  {
    id: 'karin',
    name: 'Karin',
    geschlecht: 'frau',
    geburtsdatum: '1995-07-21',
    besonders: 'ohne Handynummer: mit E-Mail anmelden, karin@velun.example',
    konto: { telefon_bestaetigt: false },
  },
]
