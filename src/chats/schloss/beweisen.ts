import { tatBestaetigen } from '@/auth/schluessel/geraeteschluessel'
import { sperreDa } from '@/platform/geraet/fingerabdruck'
import { api } from '@/shell/daten/api'
import { apiOder } from '@/shell/daten/apiOder'
import { fragen } from '@/shell/fragen/frage'
import { t } from '@/shell/texte'
import type { SchlossCode, SchlossStand } from '../zeile/typen'

/** What is to be opened. */
interface Tuer {
  titel: string
  /** Where the back end sends a code for it, and takes it below "/oeffnen". */
  weg: string
  /** Why a phone without a lock of its own opens nothing. */
  ohneSperre: string
  /** What opens it where the back end sends no code, as not each one stands in for the lock that a browser lacks. */
  ohneCode?: () => Promise<boolean>
}

const chats = (): Tuer => ({
  titel: t('cs.ordner', 'Gesperrte Chats'),
  weg: '/me/posteingang/schloss',
  ohneSperre: t(
    'cs.ohne_sperre',
    'Richte auf deinem Handy zuerst eine Bildschirmsperre ein: Sie öffnet gesperrte Chats.',
  ),
})

/** Has the member prove that they may see what lies behind it; answers whether they did. */
export async function beweisen(tuer = chats()): Promise<boolean> {
  const da = await sperreDa()
  if (da === undefined) return codeFragen(tuer, imBrowser)
  if (!da) throw new Error(tuer.ohneSperre)
  if (!(await tatBestaetigen(tuer.titel))) return false
  return eingelassenBeweisen(tuer)
}

/** Where another device has let this one in, its lock and its PIN may be somebody else's: there a code must come first. */
export async function eingelassenBeweisen(tuer: Tuer): Promise<boolean> {
  const { code } = await api<SchlossStand>('/me/posteingang/schloss').catch((): SchlossStand => ({}))
  return !code || codeFragen(tuer, hereingelassen)
}

const imBrowser = (an: string) =>
  t(
    'cs.code_text',
    'Ein Browser kennt deinen Fingerabdruck nicht. Darum haben wir einen Code an {an} geschickt.',
    { an },
  )

const hereingelassen = (an: string) =>
  t(
    'cs.code_eingelassen',
    'Auf diesem Gerät hast du dich ohne Code angemeldet. Darum haben wir jetzt einen an {an} geschickt.',
    { an },
  )

async function nurAmHandy(): Promise<never> {
  throw new Error(t('cs.nur_handy', 'Das öffnest du in der App auf deinem Handy.'))
}

async function codeFragen(tuer: Tuer, gesendet: (an: string) => string): Promise<boolean> {
  const { weg, ohneCode = nurAmHandy } = tuer
  const code = await apiOder<SchlossCode | undefined>(weg, async () => undefined, 'POST')
  return code ? codePruefen(tuer, gesendet(code.an)) : ohneCode()
}

async function codePruefen(tuer: Tuer, text: string): Promise<boolean> {
  const antwort = await fragen({
    titel: tuer.titel,
    text,
    feld: { label: t('hy.code', '6-stelliger Code'), max: 6, ziffern: true },
    knoepfe: [{ wahl: 'auf', titel: t('cs.oeffnen', 'Öffnen') }],
  })
  if (!antwort) return false
  try {
    await api([tuer.weg, 'oeffnen'].join('/'), 'POST', { code: antwort.text.trim() })
    return true
  } catch (fehler) {
    return codePruefen(tuer, (fehler as Error).message)
  }
}
