import { useEffect } from 'react'
import { abfragen } from '@/shell/daten/abfragen'
import { jaNein } from '@/shell/fragen/jaNein'
import { t } from '@/shell/texte'
import { einladerName } from '../einladerName'
import { tippgeberNachInstallation } from './tippgeberNachInstallation'

const NACH_MS = 1500

/** Asks a person who just installed the app whether an invitation led them here. */
export function EinladungNachInstallation() {
  useEffect(() => {
    const uhr = setTimeout(pruefen, NACH_MS)
    return () => clearTimeout(uhr)
  }, [])
  return null
}

async function pruefen() {
  const ergebnis = await tippgeberNachInstallation(
    {
      ablageErlauben: () =>
        jaNein({
          titel: t('ef.ablage', 'Eingeladen worden?'),
          text: t(
            'ef.ablage_t',
            'Hast du VELUN über einen Einladungslink geladen? Dann liegt dein Einladungs-Code in der Zwischenablage. VELUN schaut einmal nach — nur nach diesem Code, sonst nichts.',
          ),
          ja: t('ef.nachsehen', 'Nachsehen'),
          nein: t('ef.nein_danke', 'Nein danke'),
        }),
      vorname: (einladung) => einladerName(einladung).catch(() => ''),
      bestaetigen: (name) =>
        jaNein({
          titel: t('ef.frage', 'Wer hat dich eingeladen?'),
          text: t('ef.von', 'Wurdest du von {name} eingeladen?', { name }),
          ja: t('g.ja', 'Ja'),
          nein: t('g.nein', 'Nein'),
        }),
    },
    'android',
  )
  if (ergebnis !== 'schon') console.info('[einladung] erster Start:', ergebnis)
  // The screen asked the back end without this code, which may open a sign-up closed to others.
  if (ergebnis === 'referrer' || ergebnis === 'ablage') abfragen.invalidateQueries()
}
