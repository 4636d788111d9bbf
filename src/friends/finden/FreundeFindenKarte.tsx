import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useDaten } from '@/shell/daten/useDaten'
import { Icon } from '@/shell/kit/Icon'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import type { Freundschaften } from '../typen'

/** Whoever has so many needs no reminder. */
const GENUG = 5

/** Closed, it stays away until the app starts anew. */
let weg = false

/** Leads who has few friends here to their phone book. */
export function FreundeFindenKarte() {
  const { daten } = useDaten<Freundschaften>('/me/freundschaften')
  const gehen = useGehen()
  const [zu, setZu] = useState(weg)
  if (zu || !daten || daten.freunde.length >= GENUG) return null

  function schliessen() {
    weg = true
    setZu(true)
  }

  const titel = t('kf.titel', 'Finde deine Freunde auf VELUN')
  const text = t('kf.karte_text', 'Wer aus deinen Kontakten ist schon da? Ein Tipp — nur verschlüsselt.')
  return (
    <View style={[stil.karte, { borderColor: F.korall, backgroundColor: F.pflaume }]}>
      <Pressable
        role="button"
        aria-label={`${titel}. ${text}`}
        onPress={() => gehen('/freunde-finden')}
        style={({ pressed }) => [stil.flaeche, pressed && { backgroundColor: F.pflaumeHell }]}
      >
        <Icon name="people" size={26} color={F.korallText} />
        <View style={stil.worte}>
          <Schrift staerke={700}>{titel}</Schrift>
          <Schrift art="neben" farbe="nebel">
            {text}
          </Schrift>
        </View>
      </Pressable>
      <Rundknopf icon="close" groesse={TIPP} label={t('gc.spaeter', 'Später')} onPress={schliessen} />
    </View>
  )
}

const stil = StyleSheet.create({
  karte: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: RAND,
    paddingRight: ABSTAND.s,
    borderWidth: 1,
    borderRadius: R.gross,
    overflow: 'hidden',
  },
  flaeche: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m, padding: ABSTAND.l },
  worte: { flex: 1, gap: 2 },
})
