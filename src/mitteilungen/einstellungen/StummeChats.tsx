import { StyleSheet, View } from 'react-native'
import { useEingang } from '@/chats/zeile/eingang'
import type { ChatZeile } from '@/chats/zeile/typen'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Karte } from '@/shell/kit/Karte'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, TIPP } from '@/shell/masse'
import { wann } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'

/** The chats of which the member hears nothing, to be heard again. Locked ones show in their folder alone. */
export function StummeChats({ melden }: { melden: (fehler: string) => void }) {
  const { daten, neuLaden } = useEingang()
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
    <Karte titel={t('push.g_stumm', 'Stummgeschaltete Chats')} icon="notifications-off">
      {stumme.map((chat) => (
        <Zeile key={chat.id} chat={chat} onTonAn={() => tonAn(chat)} />
      ))}
    </Karte>
  )
}

function Zeile({ chat: { name, stumm_bis }, onTonAn }: { chat: ChatZeile; onTonAn: () => void }) {
  const titel = name || t('push.chat', 'Chat')
  return (
    <View style={stil.zeile}>
      <View style={stil.worte}>
        <Schrift groesse={15} staerke={600} numberOfLines={1}>
          {titel}
        </Schrift>
        <Schrift art="klein" farbe="nebel">
          {stumm_bis
            ? t('push.stumm_bis', 'bis {zeit}', { zeit: wann(stumm_bis) })
            : t('push.stumm_immer', 'immer')}
        </Schrift>
      </View>
      <Rundknopf
        icon="notifications"
        label={`${titel}: ${t('pe.ton_an', 'Ton wieder an')}`}
        onPress={onTonAn}
      />
    </View>
  )
}

const stil = StyleSheet.create({
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m, minHeight: TIPP },
  worte: { flex: 1, gap: 2 },
})
