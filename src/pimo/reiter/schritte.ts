import type { Href } from 'expo-router'
import { FRAGEBOGEN_FERTIG } from '@/profile/fragebogen'
import type { ProfilDaten, ProfilFoto } from '@/profile/typen'
import type { IconName } from '@/shell/kit/Icon'
import { t } from '@/shell/texte'
import type { Me } from '@/shell/typen'
import type { PimoStatus } from '../typen'

export interface Schritt {
  key: string
  titel: string
  text: string
  icon: IconName
  fertig: boolean
  ziel: Href
}

interface Lage {
  me: Pick<Me, 'selfie_verifiziert' | 'promoter_offen'> | null
  profil: ProfilDaten
  fotos: readonly ProfilFoto[]
  gespraech: PimoStatus['gespraech']
}

/** What makes a profile complete, in the order in which Pimo suggests it. The first that is open comes next. */
export function schritte({ me, profil, fotos, gespraech }: Lage): Schritt[] {
  const { onboarding_step = 0, vollstaendigkeit } = profil
  const fehlt = (...was: string[]) => was.some((eines) => vollstaendigkeit?.fehlt?.includes(eines))
  const alle: Schritt[] = [
    {
      key: 'foto',
      titel: t('app.s_foto', 'Dein Profilbild'),
      text: t('app.s_foto_t', 'Dein Gesicht, klar und allein. Wird geprüft, bevor es jemand sieht.'),
      icon: 'camera',
      fertig: fotos.some(({ status }) => status === 'approved'),
      ziel: { pathname: '/(tabs)/profil', params: { zu: 'foto' } },
    },
    {
      key: 'verifikation',
      titel: t('profil.verifikation', 'Foto-Verifikation'),
      text: t('app.s_verif_t', 'Ein Live-Selfie mit Geste — damit alle wissen: du bist echt.'),
      icon: 'shield-checkmark',
      fertig: me?.selfie_verifiziert === true,
      ziel: { pathname: '/(tabs)/profil', params: { zu: 'verifikation' } },
    },
    {
      key: 'promoter',
      titel: t('app.s_promoter', 'Dein Promoter-Antrag'),
      text: t(
        'app.s_promoter_t',
        'Antrag ausfüllen und Vertrag akzeptieren — zwei Minuten. Erst dann bekommst du Code, QR und Provision.',
      ),
      icon: 'megaphone',
      fertig: false,
      ziel: '/promoter',
    },
    {
      key: 'einrichtung',
      titel: t('app.s_einrichtung', 'Die Grundlagen'),
      text: t(
        'app.s_einrichtung_t',
        'Wen du suchst, wo du bist, was du gern machst — eine Frage nach der anderen.',
      ),
      icon: 'list',
      fertig: onboarding_step >= FRAGEBOGEN_FERTIG,
      ziel: '/einrichten',
    },
    {
      key: 'gespraech',
      titel: t('app.s_gespraech', 'Das Gespräch mit mir'),
      text: t(
        'app.s_gespraech_t',
        'Ich stelle Fragen, du erzählst — daraus entsteht dein Persönlichkeitsprofil.',
      ),
      icon: 'chatbubbles',
      fertig: gespraech?.fertig === true,
      ziel: '/gespraech',
    },
    {
      key: 'partner',
      titel: t('k.partnerwuensche', 'Wünsche an andere'),
      text: t('app.s_partner_t', 'Was muss, was wäre schön, was ist egal. Alter und Entfernung.'),
      icon: 'heart',
      fertig: !fehlt('praeferenzen', 'alter'),
      ziel: '/partner',
    },
    {
      key: 'bio',
      titel: t('profil.bio', 'Deine Bio'),
      text: t('app.s_bio_t', 'Ein paar Sätze — ich schreibe dir Vorschläge, wenn du willst.'),
      icon: 'create',
      fertig: !fehlt('bio'),
      ziel: { pathname: '/(tabs)/profil', params: { zu: 'bio' } },
    },
  ]
  return alle.filter(({ key }) => key !== 'promoter' || me?.promoter_offen === true)
}

/** Of five bars, how many the streak fills: a full row stays full until the next day. */
export const serienBalken = (tage: number): number => (tage > 0 && tage % 5 === 0 ? 5 : tage % 5)
