import { useRouter } from 'expo-router'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Einwilligungen } from '@/profile/typen'
import { api } from '@/shell/daten/api'
import { type Datensatz, useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Rollraum } from '@/shell/kit/seite/Rollraum'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Gespraechsstand, Stimme, Stimmeinstellung } from '../typen'

interface Props {
  einstellung: Datensatz<Stimmeinstellung>
  spricht: boolean
  /** The talk has begun, after these words of welcome. */
  onBegonnen: (stand: Gespraechsstand, begruessung: string) => void
}

/** Before the talk: who Pimo is, how Pimo sounds, and what the member agrees to. */
export function Beginn({ einstellung, spricht, onBegonnen }: Props) {
  const router = useRouter()
  const einwilligungen = useDaten<Einwilligungen>('/me/consents')
  const { tu, laeuft, fehler } = useTun()
  const [gewaehlt, setGewaehlt] = useState<Stimme>()
  const stimme = gewaehlt ?? einstellung.daten?.stimme ?? 'frau'
  const eingewilligt = Boolean(einwilligungen.daten?.ki)

  const beginnen = () =>
    tu(async () => {
      if (!eingewilligt) {
        await api('/me/consents/ki', 'PUT', { version: 'v1' })
        await einwilligungen.ersetzen((bisher) => ({ ...bisher, ki: true }))
      }
      const neu = await api<Stimmeinstellung>('/me/pimo/stimme', 'PUT', { stimme, spricht })
      await einstellung.ersetzen(() => neu)
      onBegonnen(await api<Gespraechsstand>('/me/pimo/gespraech', 'POST'), neu.begruessung ?? '')
    })

  const stimmen: [Stimme, string][] = [
    ['frau', t('pimo.stimme_frau', 'Frauenstimme')],
    ['mann', t('pimo.stimme_mann', 'Männerstimme')],
  ]
  return (
    <Rollraum contentContainerStyle={stil.seite}>
      <View style={stil.worte}>
        <Schrift role="heading" art="titel" style={stil.mitte}>
          {t('pimo.titel', 'Erzähl mir von dir')}
        </Schrift>
        <Schrift staerke={600} farbe="korall">
          {stimme === 'mann'
            ? t('pimo.rolle_mann', 'Dein Berater PIMO')
            : t('pimo.rolle_frau', 'Deine Beraterin PIMO')}
        </Schrift>
        <Schrift farbe="nebel" style={stil.mitte}>
          {t(
            'pimo.unter',
            'Ich bin PIMO. Ein paar Fragen — tippen, sprechen oder antippen, was passt. Daraus wird dein Profil.',
          )}
        </Schrift>
      </View>
      <Karte titel={t('pimo.stimme_frage', 'Wie soll ich klingen?')} icon="volume-high">
        <Chipwahl
          name={t('pimo.stimme_frage', 'Wie soll ich klingen?')}
          werte={stimmen}
          wert={stimme}
          onWahl={setGewaehlt}
        />
        <Schrift art="klein" farbe="nebel">
          {t('pimo.spricht_hinweis', 'Jederzeit aus- und einschaltbar — zum Beispiel im Zug.')}
        </Schrift>
      </Karte>
      {einwilligungen.daten && !eingewilligt ? (
        <Schrift art="neben" farbe="nebel">
          {t(
            'profil.ki_ok',
            'Ich bin einverstanden, dass PIMO (KI) meine Antworten verarbeitet, um mein Profil zu füllen. Widerruf jederzeit im Konto.',
          )}
        </Schrift>
      ) : null}
      {fehler || einwilligungen.fehler ? (
        <Hinweis art="fehler" text={fehler || einwilligungen.fehler} />
      ) : null}
      <Knopf
        titel={t('pimo.start', "Los geht's")}
        laedt={laeuft}
        // Nobody agrees to what they could not read.
        disabled={!einwilligungen.daten}
        onPress={beginnen}
      />
      <Textknopf
        titel={t('pimo.spaeter', 'Später weitermachen')}
        onPress={() => router.replace('/(tabs)/pimo')}
        style={stil.spaeter}
      />
    </Rollraum>
  )
}

const stil = StyleSheet.create({
  seite: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: BREITE.formular,
    gap: ABSTAND.xl,
    paddingHorizontal: RAND,
    paddingVertical: ABSTAND.xl,
  },
  worte: { alignItems: 'center', gap: ABSTAND.s },
  mitte: { textAlign: 'center' },
  spaeter: { alignSelf: 'center' },
})
