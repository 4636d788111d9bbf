import { Linking, StyleSheet, View } from 'react-native'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { einladewege } from '../einladen'

interface Props {
  /** Offers all apps that take a text. */
  onEinladen: () => void
  /** Runs something, and shows why it failed. */
  tu: (tat: () => Promise<unknown>) => void
}

/** Friends who are no members yet. */
export function EinladenKarte({ onEinladen, tu }: Props) {
  const perWhatsapp = async () => {
    try {
      await Linking.openURL((await einladewege()).whatsapp)
    } catch {
      onEinladen()
    }
  }
  const perSms = async () => {
    const { sms } = await einladewege()
    await Linking.openURL(sms).catch(() => {
      throw new Error(t('fs.sms_fehlt', 'Keine SMS-App gefunden.'))
    })
  }
  return (
    <Karte titel={t('fs.einladen_titel', 'Freunde einladen')} icon="paper-plane">
      <Schrift art="neben" farbe="nebel">
        {t('fs.einladen_app', 'Schick deinen Link selbst — VELUN schreibt nie jemandem.')}
      </Schrift>
      <View style={stil.reihe}>
        {/* As a sign of the text: some phones would draw the bare arrow as a picture. */}
        <Knopf klein leise titel={`↗\uFE0E ${t('fs.einladen', 'Einladen')}`} onPress={onEinladen} />
        <Knopf klein leise titel="WhatsApp" onPress={() => void perWhatsapp()} />
        <Knopf klein leise titel="SMS" onPress={() => tu(perSms)} />
      </View>
    </Karte>
  )
}

const stil = StyleSheet.create({ reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s } })
