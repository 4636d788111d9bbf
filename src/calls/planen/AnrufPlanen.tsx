import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { useEinmal } from '@/shell/daten/useEinmal'
import { useTun } from '@/shell/daten/useTun'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Tageswahl } from '@/shell/kit/feld/Tageswahl'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { mitternacht, startIso, uhrzeit, vorschlag } from '@/shell/schreibweise/startzeit'
import { alsDatum } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { NOTIZ_MAX } from '../grenzen'
import type { GeplanteAnrufe, GeplanterAnruf, NeuerPlan } from '../typen'
import { MitWem, type Partner } from './MitWem'

interface Props {
  onZu: () => void
  onFertig: () => void
}

/** Fixes a call with a friend or a group for later. */
export function AnrufPlanen({ onZu, onFertig }: Props) {
  const [anfang] = useState(vorschlag)
  const [partner, setPartner] = useState<Partner>()
  const [tag, setTag] = useState(() => mitternacht(anfang))
  const [zeit, setZeit] = useState(() => uhrzeit(anfang))
  const [video, setVideo] = useState(false)
  const [notiz, setNotiz] = useState('')
  const { tu, laeuft, fehler } = useTun()
  const einmal = useEinmal()

  const planen = () =>
    void tu(async () => {
      const start = startIso(tag, zeit)
      if (!partner || !start) throw new Error(t('ap.fehlt', 'Bitte wähle, mit wem und wann.'))
      const { art, id: ziel } = partner
      const plan: NeuerPlan = { art, ziel, start, video, notiz: notiz.trim() }
      await einmal<object>(
        JSON.stringify(plan),
        (name) => api('/me/anrufe-geplant', 'POST', plan, { name }),
        async () => {
          const { geplant = [] } = (await api<Partial<GeplanteAnrufe> | null>('/me/anrufe-geplant')) ?? {}
          return geplant.find((einer) => istDer(einer, plan))
        },
      )
      onFertig()
      onZu()
    })

  return (
    <Blatt
      offen
      hoch
      titel={`📅 ${t('wa.anruf_planen', 'Anruf planen')}`}
      unter={t(
        'ap.text',
        'Leg einen Anruf mit einem Freund oder deiner Gruppe fest. 10 Minuten vorher erinnert VELUN alle — dann tippst du «Jetzt anrufen».',
      )}
      onClose={onZu}
      fuss={<Knopf titel={t('ap.planen', 'Planen')} disabled={!partner} laedt={laeuft} onPress={planen} />}
    >
      <Blattrolle contentContainerStyle={stil.inhalt}>
        <MitWem partner={partner} onWahl={setPartner} />
        <View style={stil.gruppe}>
          <Schrift art="neben" staerke={600}>
            {t('ap.datum', 'Datum')}
          </Schrift>
          <Tageswahl tag={tag} onWahl={setTag} />
        </View>
        <Eingabe
          label={t('ap.uhrzeit', 'Uhrzeit')}
          value={zeit}
          onChangeText={setZeit}
          maxLength={5}
          keyboardType="numbers-and-punctuation"
        />
        <SchalterZeile label={`🎥 ${t('gc.videoanruf', 'Videoanruf')}`} wert={video} setzen={setVideo} />
        <Eingabe
          placeholder={t('ap.notiz', 'Worum geht es? (freiwillig)')}
          value={notiz}
          onChangeText={setNotiz}
          maxLength={NOTIZ_MAX}
        />
        {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      </Blattrolle>
    </Blatt>
  )
}

const istDer = ({ von_mir, user_id, gruppe_id, start }: GeplanterAnruf, plan: NeuerPlan): boolean =>
  von_mir &&
  String(user_id ?? gruppe_id) === String(plan.ziel) &&
  alsDatum(start)?.getTime() === Date.parse(plan.start)

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.l, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
  gruppe: { gap: ABSTAND.s },
})
