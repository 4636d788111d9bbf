import { tatBestaetigen } from '@/auth/schluessel/geraeteschluessel'
import { sperreDa } from '@/platform/geraet/fingerabdruck'
import { api } from '@/shell/daten/api'
import { fragen } from '@/shell/fragen/frage'
import { t } from '@/shell/texte'
import type { Gesichert, Nachweis } from '../typen'

const WEG = '/me/konto-sichern'

/**
 * Asks for another address. Whoever has one proves first that the account is theirs; nothing when they thought better
 * of it.
 */
export async function adresseMelden(email: string): Promise<Gesichert | undefined> {
  const antwort = await api<Gesichert>(WEG, 'POST', { email })
  const { nachweis } = antwort
  if (!nachweis) return antwort
  // A code may arrive on the very phone that somebody else holds: its lock goes first.
  const gesperrt = nachweis.art === 'code' && (await sperreDa())
  if (gesperrt && !(await tatBestaetigen(titel()))) return undefined
  return nachweisen(email, nachweis)
}

async function nachweisen(email: string, wie: Nachweis, fehler?: string): Promise<Gesichert | undefined> {
  const antwort = await fragen({ titel: titel(), ...frage(wie), ...(fehler && { text: fehler }) })
  if (!antwort) return undefined
  try {
    return await api<Gesichert>(WEG, 'POST', { email, nachweis: antwort.text })
  } catch (grund) {
    return nachweisen(email, wie, (grund as Error).message)
  }
}

const titel = () => t('konto.sichern_anders', 'E-Mail ändern')

function frage({ art, an = '' }: Nachweis) {
  const knoepfe = [{ wahl: 'weiter', titel: t('g.weiter', 'Weiter') }]
  if (art === 'passwort') {
    return { knoepfe, feld: { label: t('konto.loesch_pw', 'Zur Sicherheit dein Passwort'), geheim: true } }
  }
  return {
    knoepfe,
    text: t('konto.sichern_unterwegs', 'Code an {email} geschickt — bitte eingeben.', { email: an }),
    feld: { label: t('hy.code', '6-stelliger Code'), max: 6, ziffern: true },
  }
}
