import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { klingeln, klingelnStoppen } from '@/platform/anruf/bruecke'
import { eingeblendet } from '@/platform/push/eingeblendet'
import type { Gemeldet } from '@/platform/push/typen'
import { Banner } from '@/platform/schicht/Banner'
import { Erscheint } from '@/shell/kit/bewegung/Erscheint'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Icon } from '@/shell/kit/Icon'
import { Knopf } from '@/shell/kit/Knopf'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND } from '@/shell/masse'
import { pushDaten } from '@/shell/push/pushDaten'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { pushAntworten } from './antworten'

const BLEIBT_MS = 8000
/** As long as it rings. */
const ANRUF_BLEIBT_MS = 45_000

/** A notification as a phone's system would show it, for browsers. */
export function Einblendung({ meldung }: { meldung: Gemeldet }) {
  const { kennung, titel, text, daten, knoepfe } = meldung
  const { top } = useSafeAreaInsets()
  const [antwort, setAntwort] = useState<string>()
  const { gruppenanruf_id } = pushDaten(daten)
  const chat = knoepfe === 'nachricht' || knoepfe === 'gruppe'
  const schreibt = antwort !== undefined
  const bleibt = gruppenanruf_id ? ANRUF_BLEIBT_MS : BLEIBT_MS

  useEffect(() => {
    if (schreibt) return eingeblendet.beantworten(kennung)
    const uhr = setTimeout(eingeblendet.weg, bleibt, kennung)
    return () => clearTimeout(uhr)
  }, [kennung, schreibt, bleibt])

  // Calls of two ring by their own layer.
  useEffect(() => {
    if (!gruppenanruf_id) return
    klingeln(gruppenanruf_id)
    return () => klingelnStoppen(gruppenanruf_id)
  }, [gruppenanruf_id])

  const tun = (aktion = '') => pushAntworten({ kennung, aktion, text: antwort ?? '', daten })

  return (
    <Banner>
      <View style={[stil.oben, { top: top + ABSTAND.s }]}>
        <Erscheint style={[stil.karte, { backgroundColor: F.pflaumeHell, borderColor: F.linie }]}>
          <View style={stil.zeile}>
            <Pressable
              role="button"
              aria-label={`${titel}: ${text}`}
              onPress={() => tun()}
              style={stil.worte}
            >
              <Icon name={gruppenanruf_id ? 'call' : 'notifications'} size={20} color={F.korallText} />
              <View role="alert" style={stil.text}>
                <Schrift art="klein" farbe="nebel" staerke={600}>
                  {titel}
                </Schrift>
                <Schrift art="neben" numberOfLines={3}>
                  {text}
                </Schrift>
              </View>
            </Pressable>
            <Rundknopf
              icon="close"
              label={t('g.schliessen', 'Schliessen')}
              onPress={() => eingeblendet.weg(kennung)}
            />
          </View>
          {schreibt ? (
            <>
              <Eingabe
                label={t('push.nachricht', 'Nachricht')}
                value={antwort}
                onChangeText={setAntwort}
                onSubmitEditing={() => tun('antworten')}
                autoFocus
              />
              <Knopf klein titel={t('push.senden', 'Senden')} onPress={() => tun('antworten')} />
            </>
          ) : chat ? (
            <View style={stil.knoepfe}>
              <Textknopf titel={t('push.antworten', 'Antworten')} onPress={() => setAntwort('')} />
              <Textknopf titel={t('push.gelesen', 'Als gelesen markieren')} onPress={() => tun('gelesen')} />
            </View>
          ) : gruppenanruf_id ? (
            <View style={stil.knoepfe}>
              <Textknopf titel={t('gc.annehmen', 'Annehmen')} onPress={() => tun('annehmen')} />
              <Textknopf titel={t('gc.ablehnen', 'Ablehnen')} onPress={() => tun('ablehnen')} />
            </View>
          ) : null}
        </Erscheint>
      </View>
    </Banner>
  )
}

const stil = StyleSheet.create({
  oben: {
    position: 'absolute',
    left: ABSTAND.m,
    right: ABSTAND.m,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  karte: {
    width: '100%',
    maxWidth: 460,
    gap: ABSTAND.s,
    padding: ABSTAND.m,
    borderRadius: R.mittel,
    borderWidth: 1,
    boxShadow: '0 8px 24px rgba(0,0,0,.35)',
  },
  zeile: { flexDirection: 'row', alignItems: 'flex-start', gap: ABSTAND.s },
  worte: { flex: 1, flexDirection: 'row', gap: ABSTAND.m },
  text: { flex: 1, gap: 2 },
  knoepfe: { flexDirection: 'row', gap: ABSTAND.xl },
})
