import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { useTun } from '@/shell/daten/useTun'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Landwahl } from '@/shell/kit/feld/Landwahl'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { nachgeladen } from '@/shell/nachgeladen'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import { einladen } from '../einladen'
import type { Suchergebnis } from '../typen'
import { FundKarte } from './FundKarte'
import { MIN_ZEICHEN, useKontaktsuche } from './useKontaktsuche'

// With the camera it is more to load than all the rest.
const QrScanner = nachgeladen(
  async () => (await import('./QrScanner')).QrScanner,
  ({ offen }) => offen,
)

/** A whole telephone number, or the most of one. */
const NUMMER = /^\+?[\d\s\-/().]{6,}$/

interface Props {
  wen: string
  text: string
  setText: (text: string) => void
  land: string
  setLand: (land: string) => void
  onZu: () => void
  /** Something has changed between the member and somebody. */
  onNeu?: () => void
}

/** Looks for a person by name, number, e-mail or code. */
export function Kontaktsuche({ wen, text, setText, land, setLand, onZu, onNeu }: Props) {
  const [scannt, setScannt] = useState(false)
  const { ergebnis, laeuft, fehler, suchen, verwerfen } = useKontaktsuche(land)
  const einladung = useTun()
  const [dank, setDank] = useState('')
  const gehen = useGehen()
  const worte = text.trim()
  const bereit = worte.length >= MIN_ZEICHEN

  const rolle = useRef<ScrollViewInstance>(null)
  const gezeigt = useRef(0)

  /** On a phone it would come below the edge, as if nothing had happened. */
  function zeigen(lauf: number, y: number) {
    if (gezeigt.current === lauf) return
    gezeigt.current = lauf
    rolle.current?.scrollTo({ y: y - ABSTAND.l })
  }

  const jemandEinladen = () => void einladung.tu(async () => setDank(await einladen(ergebnis?.nummer)))

  function gescannt(wort: string) {
    setScannt(false)
    setText(wort)
    void suchen(wort)
  }

  const anfangen = useEffectEvent(() => {
    if (!wen) return
    setText(wen)
    if (wen.length >= MIN_ZEICHEN) void suchen(wen)
  })
  useEffect(() => anfangen(), [])

  return (
    <Blattrolle ref={rolle} contentContainerStyle={stil.inhalt}>
      <View style={stil.reihe}>
        <Knopf
          klein
          leise
          icon="book"
          titel={t('kf.handykontakte', 'Handykontakte')}
          onPress={() => {
            onZu()
            gehen('/freunde-finden')
          }}
        />
        <Knopf
          klein
          leise
          icon="paper-plane"
          titel={t('fs.einladen', 'Einladen')}
          laedt={einladung.laeuft}
          onPress={jemandEinladen}
        />
      </View>
      <Eingabe
        label={t('bn.feld', 'Suchen: Name, @Name, Nummer oder E-Mail')}
        placeholder={t('bn.platz_kurz', 'Name oder @Name')}
        value={text}
        onChangeText={(neu) => {
          setText(neu)
          verwerfen()
        }}
        maxLength={200}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="search"
        onSubmitEditing={() => bereit && !laeuft && suchen(worte)}
      />
      <Knopf
        klein
        leise
        icon="qr-code"
        titel={t('sg.qr_scannen', 'QR-Code scannen')}
        onPress={() => setScannt(true)}
        style={stil.links}
      />
      {NUMMER.test(worte) ? <Landwahl imBlatt wert={land} setzen={setLand} /> : null}
      <Knopf
        // What was found leads on from here.
        leise={ergebnis !== undefined}
        icon="search"
        titel={t('kh.suchen', 'Suchen')}
        disabled={!bereit}
        laedt={laeuft}
        onPress={() => suchen(worte)}
      />
      <Schrift art="neben" farbe="nebel">
        {t(
          'bn.hinweis',
          'Namen findest du nur bei Freunden von Freunden und in gemeinsamen Räumen, @Namen bei allen, die es erlauben. Deine Suche wird nicht gespeichert.',
        )}
      </Schrift>
      {fehler || einladung.fehler ? <Hinweis art="fehler" text={fehler || einladung.fehler} /> : null}
      {dank ? <Hinweis art="ok" text={dank} /> : null}
      {ergebnis ? (
        <View
          key={ergebnis.lauf}
          onLayout={({ nativeEvent: { layout } }) => zeigen(ergebnis.lauf, layout.y)}
          style={stil.funde}
        >
          {ergebnis.personen.map((fund) => (
            <FundKarte key={fund.user_id} fund={fund} onZu={onZu} onNeu={onNeu} />
          ))}
          {ergebnis.personen.length ? null : (
            <Niemand {...ergebnis} onEinladen={jemandEinladen} laedt={einladung.laeuft} />
          )}
        </View>
      ) : null}
      <QrScanner offen={scannt} onZu={() => setScannt(false)} onText={gescannt} />
    </Blattrolle>
  )
}

interface NiemandProps extends Pick<Suchergebnis, 'art'> {
  laedt: boolean
  onEinladen: () => void
}

const Niemand = ({ art, laedt, onEinladen }: NiemandProps) => (
  <Karte titel={t('bn.keine', 'Niemand gefunden')} style={{ backgroundColor: F.nacht }}>
    <Schrift art="neben">
      {art === 'nummer'
        ? t(
            'kh.nicht_da_text',
            'Diese Person ist noch nicht auf VELUN — oder hat das Finden über die Nummer ausgeschaltet. Lade sie ein:',
          )
        : t(
            'bn.keine_text',
            'Viele nutzen einen Fantasienamen. Am sichersten findest du jemanden über die Handynummer, wie bei WhatsApp, oder über den QR-Code. Namen findest du nur bei Freunden von Freunden und in gemeinsamen Räumen.',
          )}
    </Schrift>
    <Knopf titel={t('kh.einladen', 'Einladen')} laedt={laedt} onPress={onEinladen} />
  </Karte>
)

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.l, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  funde: { gap: ABSTAND.l },
  links: { alignSelf: 'flex-start' },
})
