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
        frage(
          t('ef.ablage', 'Eingeladen worden?'),
          t(
            'ef.ablage_t',
            'Hast du VELUN über einen Einladungslink geladen? Dann liegt dein Einladungs-Code in der Zwischenablage. VELUN schaut einmal nach — nur nach diesem Code, sonst nichts.',
          ),
          t('ef.nachsehen', 'Nachsehen'),
          t('ef.nein_danke', 'Nein danke'),
        ),
      vorname: (einladung) => einladerName(einladung).catch(() => ''),
      bestaetigen: (name) =>
        frage(
          t('ef.frage', 'Wer hat dich eingeladen?'),
          t('ef.von', 'Wurdest du von {name} eingeladen?', { name }),
          t('g.ja', 'Ja'),
          t('g.nein', 'Nein'),
        ),
    },
    'android',
  )
  if (ergebnis !== 'schon') console.info('[einladung] erster Start:', ergebnis)
  // The screen asked the back end without this code, which may open a sign-up closed to others.
  if (ergebnis === 'referrer' || ergebnis === 'ablage') abfragen.invalidateQueries()
}

async function frage(titel: string, text: string, ja: string, nein: string): Promise<boolean> {
  return jaNein({
    titel,
    text,
    ja,
    nein,
  })
}
