import { type Href, useRouter } from 'expo-router'
import { useDaten } from '@/shell/daten/useDaten'
import { Einstellung } from '@/shell/kit/einstellung/Einstellung'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { t } from '@/shell/texte'
import type { Funktion } from '@/shell/typen'
import { portalOeffnen } from '@/shell/wege/portalOeffnen'
import type { Story } from '@/stories/typen'
import { Abschnitt } from '../Abschnitt'

interface Ziel {
  label: string
  hinweis?: string
  /** A screen, or the address of a page of the website. */
  weg: Href | { portal: string }
  /** The feature switch that shows it. */
  funktion?: Funktion
}

const istSeite = (weg: Ziel['weg']): weg is { portal: string } => typeof weg === 'object' && 'portal' in weg

/** The ways on from the profile. */
export function MehrAbschnitt() {
  const router = useRouter()
  const { an } = useFunktionen()
  const stories = useDaten<Story[]>(an('stories') ? '/me/stories' : null).daten
  const gezeigt = ziele(stories?.length !== 0).filter(({ funktion }) => !funktion || an(funktion))
  return (
    <Abschnitt titel={t('ui.mehr', 'Mehr')} icon="apps">
      {gezeigt.map(({ label, hinweis, weg }) => (
        <Einstellung
          key={label}
          titel={label}
          unter={hinweis}
          onPress={() => (istSeite(weg) ? portalOeffnen(weg.portal, true) : router.push(weg))}
          letzte={label === gezeigt.at(-1)?.label}
        />
      ))}
    </Abschnitt>
  )
}

/** `laeuft`: there are stories of the member's to watch. The others lie in their library. */
const ziele = (laeuft: boolean): Ziel[] => [
  {
    label: t('ui.absicht_titel', 'Was möchtest du?'),
    hinweis: t('ui.absicht_hinweis', 'Daten, Leute treffen, Touren, Kartenspielen, Business'),
    weg: '/absicht',
    funktion: 'absicht',
  },
  {
    label: t('ui.meine_stories', 'Meine Stories'),
    hinweis: t('ui.meine_stories_t', '24 h sichtbar · Erlebnis-Album'),
    weg: laeuft ? { pathname: '/story/[user]', params: { user: 'ich' } } : '/beitraege',
    funktion: 'stories',
  },
  {
    label: t('ui.benachrichtigungen', 'Benachrichtigungen'),
    weg: '/benachrichtigungen',
    funktion: 'erlebnisse',
  },
  {
    label: t('app.ci_titel', 'Partner-Check-in'),
    hinweis: t('app.ci_hinweis', 'QR beim VELUN-Partner scannen — dein Vorteil als Gutschein'),
    weg: '/checkin',
    funktion: 'partner',
  },
  {
    label: t('abu.titel', 'Meine Buchungen & Anfragen'),
    hinweis: t('abu.hinweis', 'Reservierungen bei VELUN-Partnern — Stand, Stornieren, Vorschläge'),
    weg: '/buchungen',
    funktion: 'partner',
  },
  {
    label: t('meet.produkt', 'VELUN Meeting'),
    hinweis: t('app.meet_hinweis', 'Deine Einladungen und Meetings — beitreten mit Kamera und Mikrofon'),
    weg: { portal: '/meeting/app' },
  },
  {
    label: t('ui.abzeichen', 'Abzeichen'),
    hinweis: t('ui.abzeichen_t', 'Was du erreicht hast — und was als Nächstes kommt'),
    weg: '/abzeichen',
  },
  {
    label: t('konto.titel', 'Mein Konto'),
    hinweis: t('ui.konto_t', 'Einstellungen, Passwort, Daten, Benachrichtigungen'),
    weg: '/konto',
  },
]
