import { tatBestaetigen } from '@/auth/schluessel/geraeteschluessel'
import { sperreDa } from '@/platform/geraet/fingerabdruck'
import { api } from '@/shell/daten/api'
import { fragen } from '@/shell/fragen/frage'
import { t } from '@/shell/texte'
import type { SchlossCode } from '../zeile/typen'

/** Has the member prove that they may see their locked chats; answers whether they did. */
export async function beweisen(): Promise<boolean> {
  const da = await sperreDa()
  if (da === undefined) return codeFragen()
  if (da) return tatBestaetigen(t('cs.ordner', 'Gesperrte Chats'))
  throw new Error(
    t(
      'cs.ohne_sperre',
      'Richte auf deinem Handy zuerst eine Bildschirmsperre ein: Sie öffnet gesperrte Chats.',
    ),
  )
}

async function codeFragen(): Promise<boolean> {
  const { an } = await api<SchlossCode>('/me/posteingang/schloss', 'POST')
  const gesendet = t(
    'cs.code_text',
    'Ein Browser kennt deinen Fingerabdruck nicht. Darum haben wir einen Code an {an} geschickt.',
    { an },
  )
  return codePruefen(gesendet)
}

async function codePruefen(text: string): Promise<boolean> {
  const antwort = await fragen({
    titel: t('cs.ordner', 'Gesperrte Chats'),
    text,
    feld: { label: t('hy.code', '6-stelliger Code'), max: 6, ziffern: true },
    knoepfe: [{ wahl: 'auf', titel: t('cs.oeffnen', 'Öffnen') }],
  })
  if (!antwort) return false
  try {
    await api('/me/posteingang/schloss/oeffnen', 'POST', { code: antwort.text.trim() })
    return true
  } catch (fehler) {
    return codePruefen((fehler as Error).message)
  }
}
