import type { ChatZeile, Posteingang } from '@/chats/typen'
import { api } from '@/shell/daten/api'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Einstellung } from '@/shell/kit/einstellung/Einstellung'
import { Einstellungen } from '@/shell/kit/einstellung/Einstellungen'
import { wann } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'

/** The chats of which the member hears nothing, to be heard again. Locked ones show in their folder alone. */
export function StummeChats({ melden }: { melden: (fehler: string) => void }) {
  const { daten, neuLaden } = useDaten<Posteingang>('/me/posteingang')
  const { tu } = useTun(melden)
  const stumme =
    daten?.chats.filter(({ stumm, stumm_schluessel, gesperrt }) => stumm && stumm_schluessel && !gesperrt) ??
    []
  if (!stumme.length) return null

  const tonAn = ({ stumm_schluessel }: ChatZeile) =>
    tu(async () => {
      await api('/me/posteingang/stumm', 'POST', { schluessel: stumm_schluessel, stumm: false })
      await neuLaden()
    })

  return (
    <Einstellungen titel={t('push.g_stumm', 'Stummgeschaltete Chats')} icon="notifications-off">
      {stumme.map((chat) => (
        <Einstellung
          key={chat.id}
          titel={chat.name || t('push.chat', 'Chat')}
          unter={
            chat.stumm_bis
              ? t('push.stumm_bis', 'bis {zeit}', { zeit: wann(chat.stumm_bis) })
              : t('push.stumm_immer', 'immer')
          }
          name={`${chat.name || t('push.chat', 'Chat')}: ${t('pe.ton_an', 'Ton wieder an')}`}
          wert={t('pe.ton_an', 'Ton wieder an')}
          onPress={() => tonAn(chat)}
        />
      ))}
    </Einstellungen>
  )
}
