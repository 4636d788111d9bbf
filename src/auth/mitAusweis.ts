import { sperreDa } from '@/platform/geraet/fingerabdruck'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { SUPPORT_EMAIL } from '@/shell/daten/einstellungen'
import { fragen } from '@/shell/fragen/frage'
import { t } from '@/shell/texte'
import { tatBestaetigen } from './schluessel/geraeteschluessel'
import type { Ausweisfrage, Nachweis } from './typen'

/**
 * Makes a call that changes how one gets into the account. Where the back end asks for it, the member proves first that
 * the account is theirs; nothing when they thought better of it.
 */
export async function mitAusweis<T extends object>(
  titel: string,
  ruf: (nachweis?: string) => Promise<T>,
): Promise<T | undefined> {
  const antwort = await ruf().catch(ausweisfrage)
  if (!('nachweis' in antwort)) return antwort
  const { nachweis } = antwort
  // A code may arrive on the very phone that somebody else holds: its lock goes first.
  const gesperrt = nachweis.art === 'code' && (await sperreDa())
  if (gesperrt && !(await tatBestaetigen(titel))) return undefined

  async function nachweisen(fehler?: string): Promise<T | undefined> {
    const eingabe = await fragen({
      titel,
      ...frage(nachweis),
      fehler,
      knoepfe: [
        { wahl: 'weiter', titel: t('g.weiter', 'Weiter') },
        ...(nachweis.art === 'code' ? [NOCHMAL()] : []),
        { wahl: 'nein', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' },
      ],
    })
    if (eingabe?.wahl !== 'weiter' && eingabe?.wahl !== 'nochmal') return undefined
    try {
      if (eingabe.wahl === 'weiter') return await ruf(eingabe.text)
      await ruf().catch(ausweisfrage)
      return nachweisen()
    } catch (grund) {
      return nachweisen((grund as Error).message)
    }
  }
  return nachweisen()
}

function ausweisfrage(grund: unknown): Ausweisfrage {
  const frage = grund instanceof ApiFehler ? (grund.details as Partial<Ausweisfrage> | undefined) : undefined
  if (frage?.nachweis) return { nachweis: frage.nachweis }
  throw grund
}

const NOCHMAL = () =>
  ({ wahl: 'nochmal', titel: t('app.code_nochmals', 'Code nochmals senden'), art: 'leise' }) as const

function frage({ art, an = '' }: Nachweis) {
  if (art === 'passwort') {
    return { feld: { label: t('konto.loesch_pw', 'Zur Sicherheit dein Passwort'), geheim: true } }
  }
  return {
    text: t(
      'konto.nachweis_code',
      'Zur Sicherheit haben wir einen Code an {an} geschickt. Kommt er nicht an, hilft dir {support}.',
      { an, support: SUPPORT_EMAIL },
    ),
    feld: { label: t('hy.code', '6-stelliger Code'), max: 6, ziffern: true },
  }
}
