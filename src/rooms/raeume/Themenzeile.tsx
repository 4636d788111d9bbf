import { StyleSheet, View } from 'react-native'
import { Icon } from '@/shell/kit/Icon'
import { Listenzeile } from '@/shell/kit/Listenzeile'
import { Punkt } from '@/shell/kit/Punkt'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import type { RaumchatZeile, Themenraum } from '../typen'

interface Props {
  raum: string
  thema: Themenraum
  /** None where the topic has no chat for the member. */
  chat?: RaumchatZeile
  onFragen: () => void
}

/** A topic that the member has ticked, with the way into its room. */
export function Themenzeile({ raum, thema, chat, onFragen }: Props) {
  const gehen = useGehen()
  return (
    <Listenzeile
      bild={(groesse) => (
        <View style={[stil.bild, { width: groesse, height: groesse, backgroundColor: F.pflaumeHell }]}>
          <Icon name={thema.warn ? 'lock-closed' : 'people'} size={groesse * 0.42} color={F.korallText} />
        </View>
      )}
      name={t(`raum.${raum}`, raum)}
      vorschau={chatText(chat)}
      schild={<Punkt n={chat?.ungelesen} />}
      neu={Boolean(chat?.ungelesen)}
      rechts={
        Boolean(thema.fragen?.length) && (
          <Rundknopf
            icon="help"
            label={`${t('rf.titel', 'Ein paar Fragen zu diesem Raum')}: ${t(`raum.${raum}`, raum)}`}
            onPress={onFragen}
          />
        )
      }
      onPress={() => gehen({ pathname: '/raum/[id]', params: { id: raum } })}
    />
  )
}

function chatText(chat?: RaumchatZeile): string {
  if (!chat) return t('ui.ohne_chat', 'Wischen, Events, Stories')
  const { drin, leute: n } = chat
  if (drin) {
    return n === 1
      ? t('ui.im_chat_allein', 'Im Gesamtchat · noch allein')
      : t('ui.im_chat', 'Im Gesamtchat · {n} Leute', { n })
  }
  if (!n) return t('ui.chat_offen_leer', 'Gesamtchat offen · mach den Anfang')
  return n === 1
    ? t('ui.chat_offen_eine', 'Gesamtchat offen · 1 Person')
    : t('ui.chat_offen', 'Gesamtchat offen · {n} Leute', { n })
}

const stil = StyleSheet.create({
  bild: { alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
})
