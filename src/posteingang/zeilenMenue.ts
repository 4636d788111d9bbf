import { stummWaehlen } from '@/chats/stummWaehlen'
import { herkunft } from '@/chats/zeile/herkunft'
import type { ChatZeile } from '@/chats/zeile/typen'
import { api } from '@/shell/daten/api'
import { fragen } from '@/shell/fragen/frage'
import { t } from '@/shell/texte'
import { titel } from './vorschau'

/** Simple mode's menu of a row. Answers undefined when the member changed nothing. */
export async function zeilenMenue(zeile: ChatZeile): Promise<string | undefined> {
  const { stumm_schluessel: schluessel = '', favorit = false, stumm = false } = zeile
  const antwort = await fragen({
    titel: titel(zeile),
    text: herkunft(zeile),
    knoepfe: [
      {
        wahl: 'favorit',
        titel: favorit
          ? `☆ ${t('pe.fav_weg', 'Aus Favoriten entfernen')}`
          : `★ ${t('pe.fav_dazu', 'Zu Favoriten')}`,
        art: 'leise',
      },
      {
        wahl: 'stumm',
        titel: stumm ? t('pe.ton_an', 'Ton wieder an') : t('pe.stumm', 'Stumm schalten'),
        art: 'leise',
      },
      { wahl: '', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' },
    ],
  })
  if (antwort?.wahl === 'stumm') {
    return (await stummWaehlen(schluessel, stumm)) === undefined ? undefined : ''
  }
  if (antwort?.wahl !== 'favorit') return undefined
  await api('/me/posteingang/favorit', 'POST', { schluessel, favorit: !favorit })
  return ''
}
