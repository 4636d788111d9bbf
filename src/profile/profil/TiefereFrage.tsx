import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { useTun } from '@/shell/daten/useTun'
import { Chip } from '@/shell/kit/feld/Chip'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { umgeschaltet } from '@/shell/umgeschaltet'
import { ANTWORT_MAX } from '../grenzen'
import type { TiefereFrage as Frage, TieferAntworten } from '../typen'

interface Props {
  frage: Frage
  antworten: (antwort: TieferAntworten) => Promise<void>
}

export function TiefereFrage({ frage: { id, art, optionen, max }, antworten }: Props) {
  const { tu, laeuft } = useTun()
  const [gewaehlt, setGewaehlt] = useState<readonly string[]>([])
  const [worte, setWorte] = useState('')
  const [sicht, setSicht] = useState<'matching' | 'profil'>('matching')
  const einzel = art === 'einzel'
  useLaeuft(gewaehlt.length > 0)

  const waehlen = (wert: string) =>
    setGewaehlt(einzel ? [wert] : umgeschaltet(gewaehlt, wert, max || undefined))

  const speichern = () => {
    const w = einzel ? (gewaehlt[0] ?? '') : [...gewaehlt]
    tu(() => antworten({ id, w, t: worte.trim(), s: sicht }))
  }

  return (
    <View style={[stil.frage, { borderColor: F.linie }]}>
      <Schrift role="heading" aria-level={3} staerke={700}>
        {t(`tf.${id}`, id)}
      </Schrift>
      <View role={einzel ? 'radiogroup' : 'group'} style={stil.chips}>
        {optionen.map((wert) => (
          <Chip
            key={wert}
            rolle={einzel ? 'radio' : 'checkbox'}
            text={t(`tfo.${id}.${wert}`, wert)}
            an={gewaehlt.includes(wert)}
            onPress={() => waehlen(wert)}
          />
        ))}
      </View>
      <Eingabe
        value={worte}
        onChangeText={setWorte}
        maxLength={ANTWORT_MAX}
        placeholder={t('tf.frei_platz', 'In eigenen Worten (freiwillig, kurz)')}
      />
      <Chipwahl
        werte={[
          ['matching', t('tf.sicht_matching', 'Nur für die Vorschläge')],
          ['profil', t('tf.sicht_profil', 'Auf meinem Profil zeigen')],
        ]}
        wert={sicht}
        onWahl={setSicht}
      />
      <View style={stil.chips}>
        <Knopf
          klein
          // Two questions may stand there: the one being answered has the main button.
          leise={!gewaehlt.length}
          titel={t('g.speichern', 'Speichern')}
          disabled={!gewaehlt.length}
          laedt={laeuft}
          onPress={speichern}
        />
        <Knopf
          klein
          leise
          titel={t('tf.ueberspringen', 'Überspringen')}
          disabled={laeuft}
          onPress={() => tu(() => antworten({ id, ueberspringen: true }))}
        />
      </View>
    </View>
  )
}

const stil = StyleSheet.create({
  frage: { gap: 12, paddingTop: 16, marginTop: 4, borderTopWidth: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
})
