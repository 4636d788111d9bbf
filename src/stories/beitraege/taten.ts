import type { Themenraeume } from '@/rooms/typen'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { auswaehlen } from '@/shell/fragen/melden'
import type { IconName } from '@/shell/kit/Icon'
import { t } from '@/shell/texte'
import { laeuftNoch } from '../ansicht/ablauf'
import { mitNamenFragen } from '../neu/mitNamenFragen'
import { publikumWahl } from '../neu/publikumWahl'
import type { Beitrag, Publikum, Storygruppen } from '../typen'
import type { Fach } from './faecher'
import { fuerWen } from './fuerWen'

interface Tat {
  icon: IconName
  titel: string
  /** Its sign says enough. */
  nurZeichen?: boolean
  tat: () => Promise<unknown>
}

/** What the member can do with a post, by where it lies. */
export function tatenFuer(beitrag: Beitrag, fach: Fach, nurChat: boolean): Tat[] {
  const { id, status, im_album } = beitrag
  const album: Tat = {
    icon: im_album ? 'star' : 'star-outline',
    titel: im_album ? t('mb.aus_album', 'Aus dem Album') : t('mb.ins_album', 'Ins Album'),
    tat: () => api(pfad`/me/stories/${id}/album`, 'PUT', { im_album: !im_album }),
  }
  const privat = fach === 'privat'
  const schloss: Tat = {
    icon: privat ? 'lock-open' : 'lock-closed',
    titel: privat ? t('sg.mb_aus_privat', 'Aus Privat holen') : t('sg.mb_in_privat', 'In Privat'),
    tat: async () => {
      if (!privat || (await wiederZeigen(beitrag)))
        await api(pfad`/me/stories/${id}/privat`, 'PUT', { privat: !privat })
    },
  }
  return [
    ...(fach === 'archiv'
      ? [
          {
            icon: 'refresh',
            titel: t('mb.wieder', 'Wieder teilen'),
            tat: () => wiederTeilen(id, nurChat),
          } as const,
        ]
      : []),
    ...(fach === 'archiv' || fach === 'album' ? [album] : []),
    ...(status === 'approved' ? [schloss] : []),
    { icon: 'trash-outline', titel: t('ew.loeschen', 'Löschen'), nurZeichen: true, tat: () => loeschen(id) },
  ]
}

/** Whoever has hidden a picture that they regret must know when others get to see it again. */
async function wiederZeigen(beitrag: Beitrag): Promise<boolean> {
  if (!laeuftNoch(beitrag)) return true
  return bestaetigen(
    t('mb.wieder_zeigen', 'Wieder zeigen?'),
    t('sg.mb_aus_privat', 'Aus Privat holen'),
    t(
      'mb.wieder_zeigen_t',
      'Die 24 Stunden sind noch nicht um. Zu sehen ist die Story sofort wieder für: {fuer}',
      {
        fuer: fuerWen(beitrag),
      },
    ),
  )
}

interface Neu {
  sichtbarkeit: Publikum | ''
  mit_namen?: true
}

/** With those whom it was for, unless something about that has changed: then the member is asked. */
async function wiederTeilen(id: string, nurChat: boolean, wie: Neu = { sichtbarkeit: '' }): Promise<void> {
  try {
    await api(pfad`/me/stories/${id}/wieder-teilen`, 'POST', { ...wie })
  } catch (fehler) {
    if (!(fehler instanceof ApiFehler)) throw fehler
    const { anonym } = (fehler.details ?? {}) as { anonym?: Publikum }
    if (anonym && !wie.mit_namen) {
      if (await mitNamenFragen(anonym)) await wiederTeilen(id, nurChat, { ...wie, mit_namen: true })
    } else if (fehler.status === 400 && !wie.sichtbarkeit) {
      // They have left the room or the group, or the event is gone.
      const sichtbarkeit = await auswaehlen(fehler.message, await alle(nurChat))
      if (sichtbarkeit) await wiederTeilen(id, nurChat, { sichtbarkeit })
    } else throw fehler
  }
}

async function alle(nurChat: boolean) {
  const [{ gruppen }, themen] = await Promise.all([
    api<Storygruppen>('/me/stories/gruppen'),
    nurChat ? undefined : api<Themenraeume>('/me/raeume'),
  ])
  return publikumWahl({ nurChat, gruppen, raeume: themen?.raeume })
}

async function loeschen(id: string): Promise<void> {
  const sicher = await bestaetigen(
    t('ew.story_loeschen', 'Story löschen'),
    t('ew.loeschen', 'Löschen'),
    t('ew.story_loeschen_t', 'Die Story ist danach für alle weg, auch im Album.'),
  )
  if (sicher) await api(pfad`/me/stories/${id}`, 'DELETE')
}
