import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { pfad } from '@/shell/daten/pfad'
import { TITEL_MAX } from '@/shell/grenzen'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { ANLASS_TEXT_MAX, FRIST_STUNDEN, TERMINE_MAX } from '../../grenzen'
import { alsVorschlag, begonnen, type Entwurf, fertig, neuerEntwurf, terminDazu } from './entwurf'
import { fristText } from './fristText'
import { Orte } from './Orte'
import { type BlattProps, Sendeblatt } from './Sendeblatt'
import { TerminZeile } from './TerminZeile'
import type { Anlaesse, Vorlage } from './typen'
import { Wer } from './Wer'

interface Props extends BlattProps {
  vorlage: Vorlage
}

/** Proposes dates and places to the others. */
export function PlanenBlatt({ raumId, vorlage, ...blatt }: Props) {
  const [e, setE] = useState(() => neuerEntwurf(vorlage))
  const aendern = (neu: Partial<Entwurf>) => setE((bisher) => ({ ...bisher, ...neu }))

  return (
    <Sendeblatt
      {...blatt}
      titel={t('anl.planen', 'Anlass planen')}
      knopf={t('anl.senden', 'Einladen und abstimmen lassen')}
      was={alsVorschlag(e)}
      weg={pfad`/me/kunden-raeume/${raumId}/anlaesse`}
      dortIst={({ anlaesse = [] }: Anlaesse) =>
        anlaesse.some((a) => a.ich_planer && a.status === 'offen' && a.titel === e.titel.trim())
      }
      fertig={fertig(e)}
      begonnen={begonnen(e)}
    >
      <Eingabe
        label={t('anl.was', 'Was plant ihr?')}
        placeholder={t('anl.was_platz', 'z. B. Kartenabend, Grillen, Ausflug')}
        maxLength={TITEL_MAX}
        value={e.titel}
        onChangeText={(titel) => aendern({ titel })}
      />
      <Eingabe
        multiline
        label={t('anl.worte', 'Ein paar Worte dazu (freiwillig)')}
        maxLength={ANLASS_TEXT_MAX}
        value={e.text}
        onChangeText={(text) => aendern({ text })}
      />
      <View style={stil.gruppe}>
        <Titel text={t('anl.termine', 'Terminvorschläge (2–5)')} />
        {e.termine.map((zeile, i) => (
          <TerminZeile
            key={i}
            nr={i + 1}
            wert={zeile}
            setWert={(neu) => aendern({ termine: e.termine.with(i, neu) })}
            weg={e.termine.length > 2 ? () => aendern({ termine: e.termine.toSpliced(i, 1) }) : undefined}
          />
        ))}
        {e.termine.length < TERMINE_MAX ? (
          <Textknopf
            icon="add"
            titel={t('anl.termin', 'Termin')}
            onPress={() => aendern({ termine: terminDazu(e.termine) })}
          />
        ) : null}
      </View>
      <Orte
        raumId={raumId}
        e={e}
        aendern={aendern}
        titel={<Titel text={t('anl.wo', 'Wo? (1–5 Vorschläge)')} />}
      />
      <Chipwahl
        titel={t('anl.frist', 'Abstimmen bis')}
        werte={FRIST_STUNDEN.map((stunden) => [stunden, fristText(stunden)])}
        wert={e.stunden}
        onWahl={(stunden) => aendern({ stunden })}
      />

      <Eingabe
        label={t('anl.mindestens', 'Findet statt ab')}
        keyboardType="number-pad"
        maxLength={3}
        value={e.mindestens}
        onChangeText={(text) => aendern({ mindestens: text.replace(/\D/g, '') })}
      />
      <Wer
        raumId={raumId}
        e={e}
        aendern={aendern}
        titel={<Titel text={t('anl.wer', 'Wer ist eingeladen?')} />}
      />
    </Sendeblatt>
  )
}

const Titel = ({ text }: { text: string }) => (
  <Schrift role="heading" aria-level={3} staerke={700}>
    {text}
  </Schrift>
)

const stil = StyleSheet.create({
  gruppe: { gap: ABSTAND.s },
})
