import { teilen } from '@/platform/teilen/teilen'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { nachTippen } from '@/shell/fragen/nachTippen'
import { t } from '@/shell/texte'
import type { Einladewege } from './typen'

export const einladewege = (nummer = ''): Promise<Einladewege> =>
  api(pfad`/me/kontakte/einladen?plattform=android&nummer=${nummer}`)

/** The member sends the invitation by an app of their choice. Answers with what is to be said of it. */
export async function einladen(nummer?: string): Promise<string> {
  return (await verschicken(await einladewege(nummer))) ?? ''
}

/**
 * The same with words that are there already; undefined when the member let it be. Whoever joins is connected with them
 * by their link alone: without it nothing goes out.
 */
export async function verschicken({
  text,
  link,
}: Pick<Einladewege, 'text' | 'link'>): Promise<string | undefined> {
  const wie = await nachTippen(() => teilen(text || eigenerText(link)))
  if (wie === 'kopiert') return t('fs.einladung_kopiert', 'Einladung kopiert — füg sie ein, wo du magst.')
  return wie === 'geteilt' ? '' : undefined
}

const eigenerText = (link: string) =>
  t(
    'gb.t_whatsapp',
    'Hallo! Ich chatte jetzt auf VELUN — gratis, und jedes Konto ist echt. Nummer eingeben, Code aus der SMS, fertig: {link}',
    { link },
  )
