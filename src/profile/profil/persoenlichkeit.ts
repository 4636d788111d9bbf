import { t } from '@/shell/texte'
import type { Persoenlichkeit, ProfilDaten, SkalaKey } from '../typen'

interface Skala {
  key: SkalaKey
  links: string
  rechts: string
  /** Only for members with a room for love and partnership. */
  dating?: boolean
}

/** The scales that a member sees. */
export function skalen(datingRaum = false): Skala[] {
  const alle: Skala[] = [
    {
      key: 'introvertiert_extrovertiert',
      links: t('profil.r_intro', 'Eher introvertiert'),
      rechts: t('profil.r_extro', 'eher extrovertiert'),
    },
    {
      key: 'spontan_planend',
      links: t('profil.r_spontan', 'Eher spontan'),
      rechts: t('profil.r_planend', 'eher planend'),
    },
    {
      key: 'ruhig_lebhaft',
      links: t('profil.r_ruhig', 'Eher ruhig'),
      rechts: t('profil.r_lebhaft', 'eher lebhaft'),
    },
    {
      key: 'humor',
      links: t('profil.r_humor', 'Humor: wenig wichtig'),
      rechts: t('profil.r_sehr_wichtig', 'sehr wichtig'),
    },
    {
      key: 'romantik',
      links: t('profil.r_romantik', 'Romantik: wenig wichtig'),
      rechts: t('profil.r_sehr_wichtig', 'sehr wichtig'),
      dating: true,
    },
    {
      key: 'direkt',
      links: t('profil.r_vorsichtig', 'Eher vorsichtig'),
      rechts: t('profil.r_direkt', 'sehr direkt'),
    },
    {
      key: 'naehe',
      links: t('profil.r_wenig_naehe', 'Wenig Nähe'),
      rechts: t('profil.r_viel_naehe', 'viel Nähe'),
      dating: true,
    },
    {
      key: 'freiraum',
      links: t('profil.r_wenig_frei', 'Wenig Freiraum'),
      rechts: t('profil.r_viel_frei', 'viel Freiraum'),
      dating: true,
    },
  ]
  return alle.filter(({ dating }) => !dating || datingRaum)
}

interface Stil<K extends 'comm_style' | 'conflict_style'> {
  key: K
  titel: string
  wahl: [NonNullable<Persoenlichkeit[K]>, string][]
}

export const stile = (): [Stil<'comm_style'>, Stil<'conflict_style'>] => [
  {
    key: 'comm_style',
    titel: t('profil.am_liebsten', 'Am liebsten'),
    wahl: [
      ['persoenlich', t('profil.c_persoenlich', 'persönlich')],
      ['telefon', t('profil.c_telefon', 'telefonieren')],
      ['nachrichten', t('profil.c_schreiben', 'schreiben')],
    ],
  },
  {
    key: 'conflict_style',
    titel: t('profil.konflikte', 'Bei Konflikten'),
    wahl: [
      ['ansprechen', t('profil.k_ansprechen', 'ansprechen')],
      ['abwarten', t('js.w_abwarten', 'abwarten')],
      ['abstand', t('profil.k_abstand', 'Abstand nehmen')],
    ],
  },
]

/** How many of the shown scales are set: "3 von 5"; none while there is no answer. */
export function persoenlichkeitText({ personality = {}, dating_raum }: ProfilDaten): string {
  const gezeigt = skalen(dating_raum)
  const n = gezeigt.filter(({ key }) => personality[key]).length
  return n ? t('app.n_von_m', '{n} von {m}', { n, m: gezeigt.length }) : ''
}
