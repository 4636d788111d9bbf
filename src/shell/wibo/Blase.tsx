import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useFreieHoehe } from '@/platform/useFreieHoehe'
import { Erscheint } from '../kit/bewegung/Erscheint'
import { Knopf } from '../kit/Knopf'
import { Rundknopf } from '../kit/Rundknopf'
import { Schrift } from '../kit/Schrift'
import { ABSTAND } from '../masse'
import { t } from '../texte'
import { F } from '../thema'
import { portalOeffnen } from '../wege/portalOeffnen'
import type { WiboSchritt } from './typen'
import type { Sprecher } from './useSprecher'

interface Props {
  label: string
  schritt: WiboSchritt
  /** How many there are. */
  von: number
  sprecher: Sprecher
  /** None where the step itself leads on. */
  onWeiter?: () => void
  onAusblenden: () => void
}

/** Which step it is, what to do, and help for who asks. */
export function Blase({ label, schritt, von, sprecher, onWeiter, onAusblenden }: Props) {
  const { id, nr, text, hilfe, clip, app_ziel, seite } = schritt
  /** The step with which the member wants help. */
  const [hilfeBei, setHilfeBei] = useState('')
  const hilft = hilfeBei === id
  const imBrowser = !app_ziel && seite !== '*'
  // What it is about has the upper half.
  const maxHeight = useFreieHoehe() / 2
  return (
    <Erscheint style={stil.um}>
      <View
        role="group"
        aria-label={label}
        style={[stil.blase, { maxHeight, backgroundColor: F.pflaumeHell, borderColor: F.linie }]}
      >
        <ScrollView contentContainerStyle={stil.inhalt}>
          <View style={stil.kopf}>
            <Schrift art="klein" farbe="nebel" staerke={700} style={stil.stand}>
              {`${label} · ${t('wibo.schritt_von', 'Schritt {n} von {m}', { n: nr, m: von })}`}
            </Schrift>
            {clip ? (
              <>
                <Rundknopf icon="play" label={t('kv.abspielen', 'Abspielen')} onPress={sprecher.spielen} />
                <Rundknopf
                  icon={sprecher.tonAn ? 'volume-high' : 'volume-mute'}
                  label={sprecher.tonAn ? t('wibo.ton_aus', 'Ton aus') : t('wibo.ton_an', 'Ton an')}
                  onPress={sprecher.tonWechseln}
                />
              </>
            ) : null}
            <Rundknopf icon="close" label={t('wibo.ausblenden', 'PIMO ausblenden')} onPress={onAusblenden} />
          </View>
          <View aria-live="polite" style={stil.worte}>
            <Schrift>{text}</Schrift>
            {hilft ? (
              <Schrift art="neben" farbe="nebel">
                {hilfe}
              </Schrift>
            ) : null}
          </View>
          {imBrowser ? (
            <Schrift art="neben" farbe="nebel">
              {t(
                'wibo.app_browser_t',
                'Diesen Schritt machst du im Portal im Browser — ich begleite dich dort weiter.',
              )}
            </Schrift>
          ) : null}
          <View style={stil.knoepfe}>
            {imBrowser ? (
              <Knopf
                klein
                titel={t('wibo.app_browser', 'Im Browser weiter')}
                onPress={() => portalOeffnen(seite === '/promoter' ? '/promoter#antrag' : '/start')}
              />
            ) : onWeiter ? (
              <Knopf klein titel={t('wibo.weiter', 'Weiter')} onPress={onWeiter} />
            ) : null}
            <Knopf
              klein
              leise
              titel={t('wibo.hilf', 'PIMO, hilf mir')}
              onPress={() => setHilfeBei(hilft ? '' : id)}
            />
          </View>
        </ScrollView>
      </View>
    </Erscheint>
  )
}

const stil = StyleSheet.create({
  um: { width: '100%', maxWidth: 380 },
  blase: { borderWidth: 1, borderRadius: 20, borderBottomRightRadius: 6, boxShadow: '0 8px 24px #0006' },
  kopf: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.xs },
  stand: { flex: 1 },
  inhalt: { gap: ABSTAND.s, padding: ABSTAND.m, paddingLeft: ABSTAND.l },
  worte: { gap: ABSTAND.s },
  knoepfe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s, paddingTop: ABSTAND.xs },
})
