import { TAG } from '../../bremsen'
import { neueId } from '../../kennung'
import { type Mitglied, NEUES_KONTO } from '../../mitglied'
import type { MeinProfil } from '../../profile/typen'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { type Demomensch, MENSCHEN } from './menschenListe'

const reihum = <T>(werte: readonly T[], i: number): T => werte[i % werte.length] as T

/** Which of them have already liked whom, and what they wrote. */
const HERZEN = [
  { von: 'tim', an: 'lea', art: 'sehr', nachricht: 'Schwimmst du auch im April schon?' },
  { von: 'aaron', an: 'lea', art: 'ja', nachricht: 'Den Brunnen will ich sehen.', bezug: 'prompt:1' },
  { von: 'celine', an: 'noah', art: 'ja', nachricht: '', bezug: 'foto:0' },
  { von: 'nina', an: 'noah', art: 'ja' },
  { von: 'dario', an: 'elif', art: 'ja' },
] as const

export function demoMenschen(zustand: Zustand): void {
  MENSCHEN.forEach((einer, i) => {
    dazu(zustand, idVon(einer.name), einer, i)
  })
  for (const { von, an, ...antwort } of HERZEN) {
    if (zustand.mitglieder[an])
      zustand.discover.antworten[von] = { [an]: { ...antwort, wann: jetzt() - TAG } }
  }
  for (const [von, an] of [
    ['mia', 'nina'],
    ['mia', 'celine'],
    ['luca', 'tim'],
  ] as const) {
    const gefragt = jetzt() - 200 * TAG
    if (zustand.mitglieder[von]) {
      zustand.friends.freundschaften[neueId()] = { von, an, gefragt, seit: gefragt + TAG, eng: [] }
    }
  }
}

export const idVon = (name: string): string => name.normalize('NFD').replace(/\P{L}/gu, '').toLowerCase()

/** Adds so many more, made of the same lives in other places: to try how it is among many. */
export function vieleDazu(zustand: Zustand, anzahl: number): void {
  const ab = MENSCHEN.length + Object.keys(zustand.mitglieder).filter((id) => id.startsWith('viele-')).length
  for (let i = ab; i < ab + anzahl; i++) {
    dazu(zustand, `viele-${i}`, { ...reihum(MENSCHEN, i), region: reihum(MENSCHEN, i * 7 + 1).region }, i)
  }
}

function dazu(zustand: Zustand, id: string, einer: Demomensch, i: number): void {
  zustand.mitglieder[id] = mitglied(id, einer, i)
  zustand.profile[id] = profil(einer, i)
}

const mitglied = (id: string, { name, geschlecht, jahr }: Demomensch, i: number): Mitglied => ({
  id,
  konto: {
    ...NEUES_KONTO,
    display_name: name,
    einfache_ansicht: false,
    geburt_offen: false,
    telefon_bestaetigt: i % 4 !== 3,
    selfie_verifiziert: true,
    is_test: true,
  },
  nummer: '',
  geschlecht,
  geburtsdatum: `${jahr}-${String((i % 12) + 1).padStart(2, '0')}-${String((i % 27) + 1).padStart(2, '0')}`,
  zuletzt: jetzt() - (i % 5) * 2 * TAG,
  funktionen: {},
})

function profil({ region, goal, interests, satz, bio }: Demomensch, i: number): MeinProfil {
  const zugestimmt = { version: 'v1', seit: jetzt() - (i % 6) * 10 * TAG }
  const skala = (mal: number) => ((i * mal) % 5) + 1
  return {
    angaben: {
      region,
      goal,
      interests,
      top_interests: interests.slice(0, 3),
      bio,
      prompts: [{ k: satz[0], t: satz[1] }],
      height_cm: 160 + ((i * 7) % 32),
      languages: ['de', 'gsw', reihum(['en', 'fr', 'it'], i)],
      erleben: [
        goal ? 'dating' : 'freunde',
        reihum(['sport', 'kultur', 'reisen', 'spiele', 'essen_trinken'], i),
      ],
      zeiten: [reihum(['werktags_abends', 'wochenende'], i), 'spontan'],
      gruppengroesse: reihum(['zu_zweit', 'kleine_gruppe', 'beides'], i),
      smoking: i % 6 === 5 ? 'gelegentlich' : 'nein',
      zodiac_visible: i % 2 === 0,
      tiefer: {
        tempo: { w: reihum(['langsam', 'normal'], i), s: 'profil' },
        perfekter_tag: { w: reihum(['draussen', 'stadt', 'mit_freunden'], i), s: 'profil' },
      },
      personality: {
        humor: 3 + (i % 3),
        spontan_planend: skala(2),
        ruhig_lebhaft: skala(3),
        naehe: skala(4),
      },
    },
    praeferenzen: {},
    fotos: Array.from({ length: 1 + ((i + 1) % 3) }, (_, n) => {
      const name = `mensch-${i}-${n}`
      return { id: name, datei: name, status: 'approved' }
    }),
    einwilligungen: { agb_datenschutz: zugestimmt },
  }
}
