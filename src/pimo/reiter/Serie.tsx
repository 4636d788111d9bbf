import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import type { Datensatz } from '@/shell/daten/useDaten'
import { fragen } from '@/shell/fragen/frage'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { Tagesserie } from '../typen'
import { serienBalken } from './schritte'

/** The days in a row, and what they bring. */
export function Serie({ datensatz: { daten, ersetzen } }: { datensatz: Datensatz<Tagesserie> }) {
  const belohnung = daten?.neu?.menge

  const danken = useEffectEvent((n: number) => {
    fragen({
      titel: t('app.belohnung', '♥♥ Belohnung'),
      text: t(
        'app.belohnung_text',
        'Fünf Tage hintereinander dabei — {n} Doppelherzen extra, sieben Tage gültig.',
        { n },
      ),
      knoepfe: [{ wahl: 'danke', titel: t('app.merci', 'Danke') }],
    })
    ersetzen((bisher) => bisher && { ...bisher, neu: undefined })
    api('/me/serie/gesehen', 'POST').catch(() => undefined)
  })
  useEffect(() => {
    if (belohnung) danken(belohnung)
  }, [belohnung])

  if (!daten) return null
  const voll = serienBalken(daten.tage)
  return (
    <Karte titel={t('app.deine_serie', 'Deine Serie')} icon="flame">
      <View aria-hidden style={stil.balken}>
        {[1, 2, 3, 4, 5].map((tag) => (
          <View key={tag} style={[stil.einer, { backgroundColor: F.pflaumeHell }]}>
            {tag <= voll ? <Farbverlauf /> : null}
          </View>
        ))}
      </View>
      <Schrift art="neben" staerke={700}>
        {herzen(daten)}
      </Schrift>
      <Schrift art="neben" farbe="nebel">
        {t(
          'app.serie_text',
          'Jeden Tag kurz vorbeischauen — nach fünf Tagen gibt es drei Doppelherzen dazu.',
        )}
      </Schrift>
    </Karte>
  )
}

/** What there is to give away, or how long until there is. */
function herzen({ bis_belohnung: n, belohnung: b, extra_doppelherzen: extra }: Tagesserie): string {
  if (extra) return t('app.serie_extra', '♥♥ +{n} extra', { n: extra })
  if (n === 1) return t('pimo.serie_morgen', 'noch 1 Tag bis ♥♥ +{b}', { b })
  return t('app.serie_noch', 'noch {n} Tage bis ♥♥ +{b}', { n, b })
}

const stil = StyleSheet.create({
  balken: { flexDirection: 'row', gap: ABSTAND.xs },
  einer: { flex: 1, height: 8, borderRadius: R.pille, overflow: 'hidden' },
})
