import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import type { IconName } from '@/shell/kit/Icon'
import { t } from '@/shell/texte'
import { mitNamenFragen } from '../neu/mitNamenFragen'
import type { Beitrag, Publikum } from '../typen'
import type { Fach } from './faecher'

interface Tat {
  icon: IconName
  titel: string
  /** Its sign says enough. */
  nurZeichen?: boolean
  tat: () => Promise<unknown>
}

/** What the member can do with a post, by where it lies. */
export function tatenFuer({ id, status, im_album }: Beitrag, fach: Fach): Tat[] {
  const album: Tat = {
    icon: im_album ? 'star' : 'star-outline',
    titel: im_album ? t('mb.aus_album', 'Aus dem Album') : t('mb.ins_album', 'Ins Album'),
    tat: () => api(pfad`/me/stories/${id}/album`, 'PUT', { im_album: !im_album }),
  }
  const privat = fach === 'privat'
  const schloss: Tat = {
    icon: privat ? 'lock-open' : 'lock-closed',
    titel: privat ? t('sg.mb_aus_privat', 'Aus Privat holen') : t('sg.mb_in_privat', 'In Privat'),
    tat: () => api(pfad`/me/stories/${id}/privat`, 'PUT', { privat: !privat }),
  }
  return [
    ...(fach === 'archiv'
      ? [
          {
            icon: 'refresh',
            titel: t('mb.wieder', 'Wieder teilen'),
            tat: () => wiederTeilen(id),
          } as const,
        ]
      : []),
    ...(fach === 'archiv' || fach === 'album' ? [album] : []),
    ...(status === 'approved' ? [schloss] : []),
    { icon: 'trash-outline', titel: t('ew.loeschen', 'Löschen'), nurZeichen: true, tat: () => loeschen(id) },
  ]
}

async function wiederTeilen(id: string): Promise<void> {
  const teilen = (mit_namen = false) =>
    api(pfad`/me/stories/${id}/wieder-teilen`, 'POST', { sichtbarkeit: '', ...(mit_namen && { mit_namen }) })
  try {
    await teilen()
  } catch (fehler) {
    // They may have become anonymous there meanwhile.
    if (!(fehler instanceof ApiFehler) || fehler.status !== 409 || !fehler.details) throw fehler
    const { anonym } = fehler.details as { anonym: Publikum }
    if (await mitNamenFragen(anonym)) await teilen(true)
  }
}

async function loeschen(id: string): Promise<void> {
  const sicher = await bestaetigen(
    t('ew.story_loeschen', 'Story löschen'),
    t('ew.loeschen', 'Löschen'),
    t('ew.story_loeschen_t', 'Die Story ist danach für alle weg, auch im Album.'),
  )
  if (sicher) await api(pfad`/me/stories/${id}`, 'DELETE')
}
