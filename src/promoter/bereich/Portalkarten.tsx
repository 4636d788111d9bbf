import { useDaten } from '@/shell/daten/useDaten'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import type { IconName } from '@/shell/kit/Icon'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { portalOeffnen } from '@/shell/wege/portalOeffnen'
import { GewinnenKarte } from '../gewinnen/GewinnenKarte'
import { imProgramm } from '../rolle/antrag'
import { useRolle } from '../rolle/useRolle'
import type { PromoterLinks } from './typen'

interface Weg {
  titel: string
  seite: string
  /** Over the app, which stays below it. */
  inApp?: boolean
}

interface Inhalt {
  name: string
  titel: string
  icon: IconName
  text: string
  wege: [Weg, ...Weg[]]
  /** For who applies or has been accepted. */
  nurProgramm?: boolean
}

/** The ways on from the promoters' area: the calendar, and the pages of the website. */
export function Portalkarten() {
  const gehen = useGehen()
  const { daten, laedt } = useDaten<PromoterLinks>('/promoter/me')
  const { daten: rolle, laedt: kommt } = useRolle()
  const { me } = useKonto()
  // Who only thinks about it finds no way to what would send them back.
  const programm = !rolle || imProgramm(rolle, me)
  const gezeigt = seiten().filter(({ nurProgramm }) => !nurProgramm || programm)
  if (laedt || kommt) return null
  return (
    <>
      {programm ? (
        <Karte titel={t('kal.nav', 'VELUN-Kalender')} icon="calendar-outline">
          <Schrift art="neben" farbe="nebel">
            {t(
              'kal.app_text',
              'Webinare, Treffen und Incentives auf einen Blick — mit deinem Stand bei jedem Incentive.',
            )}
          </Schrift>
          <Knopf
            klein
            leise
            titel={t('kal.app_knopf', 'Kalender öffnen')}
            onPress={() => gehen('/kalender')}
          />
        </Karte>
      ) : null}
      {daten?.links ? <GewinnenKarte /> : null}
      {gezeigt.map(({ name, titel, icon, text, wege: [erster, ...weitere] }) => (
        <Faltkarte key={name} name={name} titel={titel} icon={icon}>
          <Schrift art="neben" farbe="nebel">
            {text}
          </Schrift>
          <Knopf klein titel={erster.titel} onPress={() => portalOeffnen(erster.seite, erster.inApp)} />
          {weitere.map(({ titel, seite, inApp }) => (
            <Knopf key={seite} klein leise titel={titel} onPress={() => portalOeffnen(seite, inApp)} />
          ))}
        </Faltkarte>
      ))}
    </>
  )
}

const seiten = (): Inhalt[] => [
  {
    name: 'portal',
    titel: t('app.pr_titel', 'Promoter-Portal'),
    icon: 'megaphone-outline',
    text: t(
      'app.pr_text',
      'Antrag und Vertrag, danach dein Code, deine zwei Links (Kunde / Promoter), Material, Team und Abrechnung.',
    ),
    wege: [{ titel: t('pr.app_knopf', 'Promoter-Bereich öffnen'), seite: '/promoter' }],
  },
  {
    name: 'meeting',
    titel: t('meet.produkt', 'VELUN Meeting'),
    icon: 'videocam-outline',
    text: t(
      'app.pr_meeting',
      'VELUN Meeting: deine Einladungen, Wochenmeetings und Webinare — beitreten mit Kamera und Mikrofon, danach das Protokoll von PIMO.',
    ),
    nurProgramm: true,
    wege: [
      { titel: t('app.pr_meeting_knopf', 'VELUN Meeting öffnen'), seite: '/meeting/app', inApp: true },
      {
        titel: t('app.pr_meetings_knopf', 'Planen und Protokolle im Promoter-Bereich'),
        seite: '/promoter#meetings',
      },
    ],
  },
  {
    name: 'problem',
    titel: t('pm.titel', 'Problem melden'),
    icon: 'alert-circle-outline',
    text: t(
      'pm.text',
      'Etwas klappt nicht? Beschreib es — PIMO Pro schaut es sich sofort an und antwortet dir.',
    ),
    wege: [
      { titel: t('pm.titel', 'Problem melden'), seite: '/promoter#problem' },
      { titel: t('pm.archiv', 'Meine Meldungen'), seite: '/promoter#problem-archiv' },
    ],
  },
]
