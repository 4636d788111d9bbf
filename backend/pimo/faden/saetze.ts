import type { Fadenknopf } from '../../../src/pimo/typen'
import { eintrag } from '../../../src/shell/eintrag'
import type { Link } from '../../../src/shell/wege/zielInApp'
import type { NurLesbar } from '../../lager/beobachten'
import type { Mitglied } from '../../mitglied'
import { t } from '../../texte'
import type { Gefahr } from '../gefahr/gefahr'
import { hilfe } from '../gefahr/hilfe'
import type { Fadeneintrag } from '../typen'
import { HAEUFIG, THEMEN } from './themen'

interface Satz {
  text: (ich: NurLesbar<Mitglied>) => string
  knoepfe?: (eintrag: Pick<Fadeneintrag, 'ziel'>) => Fadenknopf[]
}

const menschKnopf = (): Fadenknopf => ({
  text: t('app.k_mensch', 'Ja, ein Mensch soll übernehmen'),
  aktion: 'mensch',
})

const helfen = (gefahr: Gefahr): Satz => ({
  text: (ich) => hilfe(gefahr, ich),
  knoepfe: () => [menschKnopf()],
})

/** Asks for one step of the set-up, and leads there. */
const erinnerung = (text: () => string, ziel: Link = '/profil'): Satz => ({
  text,
  knoepfe: () => [
    { text: t('faden.zum_profil', 'Zum Profil'), ziel },
    { text: t('faden.ruhe', 'Nicht mehr erinnern'), aktion: 'ruhe' },
  ],
})

const antwortenFehlen = () =>
  t(
    'faden.erinnerung',
    'Dein Profil wartet noch auf dich. Ein paar Antworten, und ich kann dir Leute zeigen, die wirklich zu dir passen.',
  )

/** Pimo's messages by name: kept so, they speak the language of whoever reads them. */
const SAETZE: Readonly<Record<string, Satz>> = {
  willkommen: {
    text: () =>
      t(
        'faden.willkommen',
        'Hoi, ich bin PIMO. Hier schreibe ich dir, wenn es etwas Neues gibt, und hier kannst du mich alles über VELUN fragen.',
      ),
    knoepfe: () => [
      { text: t('faden.fragen', 'Ich habe eine Frage'), aktion: 'schreiben' },
      { text: t('faden.entdecken', 'Leute entdecken'), ziel: '/entdecken' },
      { text: t('faden.erinnern', 'Erinnere mich morgen ans Profil'), aktion: 'erinnern' },
    ],
  },
  erinnern: { text: () => t('faden.a_erinnern', 'Mache ich. Bis morgen!') },
  erinnerung: erinnerung(antwortenFehlen),
  erinnerung_suche: erinnerung(antwortenFehlen, '/einrichten'),
  erinnerung_foto: erinnerung(
    () => t('faden.erinnerung_foto', 'Dir fehlt noch ein Foto. Damit kannst du anderen Herzen geben.'),
    '/profil?zu=foto',
  ),
  erinnerung_selfie: erinnerung(
    () =>
      t(
        'faden.erinnerung_selfie',
        'Dir fehlt noch das Selfie, das deine Echtheit zeigt. Es dauert 20 Sekunden, dann sehen dich die anderen.',
      ),
    '/profil?zu=verifikation',
  ),
  erinnerung_standort: erinnerung(
    () =>
      t('faden.erinnerung_standort', 'Sag mir noch, wo du wohnst. Dann zeige ich dir Leute in deiner Nähe.'),
    '/profil?zu=standort',
  ),
  ruhe: { text: () => t('faden.a_ruhe', 'In Ordnung, ich erinnere dich nicht mehr.') },
  unklar: {
    text: () =>
      t(
        'faden.unklar',
        'Das weiss ich leider nicht. Vielleicht hilft dir eines davon? Sonst frag es gern anders.',
      ),
    knoepfe: () => [
      ...HAEUFIG.map((thema) => ({ text: THEMEN[thema]?.frage() ?? '', aktion: `thema_${thema}` })),
      menschKnopf(),
    ],
  },
  plan: {
    text: () => t('faden.plan', 'Ich habe dir dafür einen Vorschlag gemacht.'),
    knoepfe: () => [{ text: t('planer.ansehen', 'Plan ansehen'), ziel: '/planen' }],
  },
  hilfe_getraenk: helfen('getraenk'),
  hilfe_gewalt: helfen('gewalt'),
  hilfe_krise: helfen('krise'),
  mensch: {
    text: () => t('faden.mensch', 'Deine Frage ist beim VELUN-Team. Die Antwort kommt in eurem Chat.'),
    knoepfe: ({ ziel }) => (ziel ? [{ text: t('faden.zum_chat', 'Zum Chat'), ziel }] : []),
  },
}

/** A message by its name; the answer to a topic is called after it. */
export function satz(name: string): Satz | undefined {
  const thema = eintrag(THEMEN, name.replace(/^thema_/, ''))
  if (!thema || !name.startsWith('thema_')) return eintrag(SAETZE, name)
  const { antwort, ziel, weg, mensch } = thema
  return {
    text: antwort,
    knoepfe: ({ ziel: eigenes }) => [
      ...(eigenes ? [{ text: t('mw.zeigen', 'Zeig es mir'), ziel: eigenes }] : []),
      ...(ziel && !eigenes ? [{ text: weg?.() ?? '', ziel }] : []),
      ...(mensch ? [menschKnopf()] : []),
    ],
  }
}

/** The message that asks for this step of the set-up. */
export const erinnerungAn = (schritt: string): string =>
  eintrag(SAETZE, `erinnerung_${schritt}`) ? `erinnerung_${schritt}` : 'erinnerung'
