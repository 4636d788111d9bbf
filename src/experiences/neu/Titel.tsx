import { StyleSheet, View } from 'react-native'
import { TITEL_MAX } from '@/shell/grenzen'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Tageswahl } from '@/shell/kit/feld/Tageswahl'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { BESCHREIBUNG_MAX } from '../grenzen'
import { type Entwurf, vorbei } from './entwurf'

interface Props {
  e: Entwurf
  aendern: (neu: Partial<Entwurf>) => void
}

const DAUERN = [1, 2, 3, 5, 8]

/** What it is called, and when. */
export function Titel({ e, aendern }: Props) {
  const beispiel =
    e.art === 'tour'
      ? t('ui.e_titel_tour', 'z. B. Motorradtour über den Brünig')
      : t('ui.e_titel_treffen', 'z. B. Kartenabend im Viertel')
  return (
    <>
      <Eingabe
        label={t('ui.e_titel', 'Titel')}
        placeholder={beispiel}
        maxLength={TITEL_MAX}
        value={e.titel}
        onChangeText={(titel) => aendern({ titel })}
      />
      <Eingabe
        multiline
        label={t('ui.e_text', 'Beschreibung (freiwillig)')}
        maxLength={BESCHREIBUNG_MAX}
        value={e.text}
        onChangeText={(text) => aendern({ text })}
      />
      <View style={stil.gruppe}>
        <Schrift role="heading" aria-level={2} art="blatt">
          {t('ui.e_tag', 'Wann?')}
        </Schrift>
        <Tageswahl tag={e.tag} onWahl={(tag) => aendern({ tag })} />
      </View>
      <Eingabe
        label={t('ui.e_zeit', 'Uhrzeit')}
        keyboardType="numbers-and-punctuation"
        maxLength={5}
        value={e.zeit}
        onChangeText={(zeit) => aendern({ zeit })}
      />
      {vorbei(e) ? <Hinweis art="warn" text={t('ui.e_vorbei', 'Diese Zeit ist schon vorbei.')} /> : null}
      <View style={stil.gruppe}>
        <Schrift art="neben" staerke={600}>
          {t('ui.e_dauer', 'Dauer')}
        </Schrift>
        <Chipwahl
          name={t('ui.e_dauer', 'Dauer')}
          werte={DAUERN.map((dauer) => [dauer, `${dauer} h`])}
          wert={e.dauer}
          onWahl={(dauer) => aendern({ dauer })}
        />
      </View>
    </>
  )
}

const stil = StyleSheet.create({
  gruppe: { gap: ABSTAND.s },
})
