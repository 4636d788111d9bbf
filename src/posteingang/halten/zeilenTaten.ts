import { beweisen } from '@/chats/schloss/beweisen'
import { stummWaehlen } from '@/chats/stummWaehlen'
import { timerWaehlen } from '@/chats/timerWaehlen'
import type { ChatListe, ChatZeile } from '@/chats/zeile/typen'
import { abfragen } from '@/shell/daten/abfragen'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { raumnummer } from '@/shell/eigenerRaum'
import type { IconName } from '@/shell/kit/Icon'
import { t } from '@/shell/texte'
import { vorbei } from '../vorbei'

interface Tat {
  icon: IconName
  text: string
  /** Answers undefined when the member let it be. */
  tun: () => Promise<'' | undefined>
}

interface Was {
  listen: readonly ChatListe[]
  /** Chats can be locked. */
  sperre: boolean
}

/** What a member can set for a conversation. Each switches to the opposite of what the row shows. */
export function zeilenTaten(zeile: ChatZeile, { listen, sperre }: Was): Tat[] {
  const { stumm_schluessel: schluessel, ungelesen, listen: drin = [], chat_id } = zeile
  const { gesperrt = false, im_archiv = false, markiert = false } = zeile
  const { angepinnt = false, favorit = false, stumm = false } = zeile
  const timer: Tat[] =
    zeile.art === 'direkt' && zeile.typ !== 'anfrage' && chat_id && !vorbei(zeile)
      ? [
          {
            icon: 'timer-outline',
            text: t('sg.selbstloeschend', 'Selbstlöschend'),
            tun: async () => ((await timerWaehlen(pfad`/me/chats/${chat_id}`)) ? '' : undefined),
          },
        ]
      : []
  if (!schluessel) return timer

  const senden = (weg: string, was: object) => async (): Promise<''> => {
    await api(weg, 'POST', { schluessel, ...was })
    return ''
  }

  const taten: (Tat | false)[] = [
    sperre && {
      icon: 'lock-closed-outline',
      text: gesperrt ? t('cs.entsperren', 'Chat entsperren') : t('cs.sperren', 'Chat sperren'),
      tun: () => (gesperrt ? entsperren(schluessel) : sperren(schluessel)),
    },
    ...listen.map(({ id, name }): Tat => {
      const hier = drin.includes(id)
      return {
        icon: hier ? 'checkbox-outline' : 'square-outline',
        text: t('cl2.in_liste', 'In Liste: {name}', { name }),
        tun: senden(pfad`/me/chat-listen/${id}/chats`, { drin: !hier }),
      }
    }),
    {
      icon: 'archive-outline',
      text: im_archiv ? t('ar.raus', 'Aus dem Archiv holen') : t('ar.archivieren', 'Archivieren'),
      tun: senden('/me/posteingang/archiv', { archiviert: !im_archiv }),
    },
    ungelesen === 0 && {
      icon: markiert ? 'mail-open-outline' : 'mail-unread-outline',
      text: markiert
        ? t('ar.gelesen', 'Als gelesen markieren')
        : t('ar.ungelesen', 'Als ungelesen markieren'),
      tun: senden('/me/posteingang/ungelesen', { ungelesen: !markiert }),
    },
    !im_archiv && {
      icon: 'pin',
      text: angepinnt ? t('sg.loesen', 'Lösen') : t('sg.anpinnen', 'Anpinnen'),
      tun: senden('/me/posteingang/anpinnen', { angepinnt: !angepinnt }),
    },
    {
      icon: favorit ? 'star' : 'star-outline',
      text: favorit ? t('pe.fav_weg', 'Aus Favoriten entfernen') : t('pe.fav_dazu', 'Zu Favoriten'),
      tun: senden('/me/posteingang/favorit', { favorit: !favorit }),
    },
    {
      icon: 'notifications-off-outline',
      text: stumm ? t('pe.ton_an', 'Ton wieder an') : t('pe.stumm', 'Stumm schalten'),
      tun: async () => ((await stummWaehlen(schluessel, stumm)) === undefined ? undefined : ''),
    },
  ]
  return [...taten.filter((tat) => tat !== false), ...timer]
}

const gesperrtSetzen = (schluessel: string, gesperrt: boolean) =>
  api('/me/posteingang/gesperrt', 'POST', { schluessel, gesperrt })

async function entsperren(schluessel: string): Promise<''> {
  await gesperrtSetzen(schluessel, false)
  return ''
}

/** Nobody locks away what they could not open again: they try the lock first. */
async function sperren(schluessel: string): Promise<'' | undefined> {
  if (!(await beweisen())) return undefined
  await gesperrtSetzen(schluessel, true)
  // What an earlier visit has left in memory would show for a moment before the door.
  const id = schluessel.slice(2)
  const enden = [pfad`/${id}`, pfad`/kunden-raeume/${raumnummer(id) ?? id}`]
  abfragen.removeQueries({
    predicate: ({ queryKey }) => enden.some((ende) => String(queryKey[1]).endsWith(ende)),
  })
  return ''
}
