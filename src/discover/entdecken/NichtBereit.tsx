import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import type { FuerDich } from '../typen'

/** Why the deck is still closed to the member, and what opens it. */
export function NichtBereit({ seite: { grund, foto_fehlt, freischaltung } }: { seite: FuerDich }) {
  const gehen = useGehen()
  const { offen = true, frauen = null, maenner = null, schwelle = 0 } = freischaltung ?? {}
  return (
    <View style={stil.raum}>
      <View aria-hidden style={stil.stapel}>
        {KARTEN.map(({ farben, lage }) => (
          <LinearGradient key={farben[0]} colors={farben} style={[stil.karte, lage]}>
            <View style={stil.kopf} />
            <View style={stil.schultern} />
          </LinearGradient>
        ))}
      </View>
      <Karte>
        <Schrift>{grund}</Schrift>
        {!offen && frauen !== null && maenner !== null && (
          <Schrift>
            <Schrift staerke={800} farbe="korall">
              {t('ent.frauen_von', '{n} / {von} Frauen', { n: frauen, von: schwelle })}
            </Schrift>
            {' · '}
            <Schrift staerke={800} farbe="violett">
              {t('ent.maenner_von', '{n} / {von} Männer', { n: maenner, von: schwelle })}
            </Schrift>
          </Schrift>
        )}
        <Knopf
          leise
          titel={
            foto_fehlt ? t('ent.foto_jetzt', 'Foto hochladen') : t('ent.nicht_bereit_profil', 'Zum Profil')
          }
          onPress={() =>
            gehen(foto_fehlt ? { pathname: '/(tabs)/profil', params: { zu: 'foto' } } : '/(tabs)/profil')
          }
        />
      </Karte>
    </View>
  )
}

/** Nobody in particular: whom the member will meet stays hidden until then. */
const KARTEN = [
  { farben: ['#3b6f8f', '#8b3dff'], lage: { transform: [{ translateX: -64 }, { rotate: '-9deg' }] } },
  { farben: ['#ff9a6b', '#c02a5c'], lage: { transform: [{ translateX: 64 }, { rotate: '9deg' }] } },
  { farben: ['#ff4f7a', '#6a2bd1'], lage: {} },
] as const

const stil = StyleSheet.create({
  raum: { flex: 1, justifyContent: 'center', padding: RAND, gap: ABSTAND.l },
  stapel: { height: 232, alignItems: 'center', justifyContent: 'center' },
  karte: {
    position: 'absolute',
    width: 160,
    height: 208,
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderRadius: 24,
    overflow: 'hidden',
    opacity: 0.85,
  },
  kopf: { width: 64, height: 64, borderRadius: 32, backgroundColor: 'rgba(255,255,255,.35)' },
  schultern: {
    width: 124,
    height: 64,
    marginTop: ABSTAND.s,
    borderTopLeftRadius: 62,
    borderTopRightRadius: 62,
    backgroundColor: 'rgba(255,255,255,.35)',
  },
})
