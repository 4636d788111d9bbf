import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Geschlecht, GeschlechtStand } from '@/profile/typen'
import { api } from '@/shell/daten/api'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ansichtSetzen } from '@/shell/konto/ansicht'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND } from '@/shell/masse'
import { geschlechtname } from '@/shell/schreibweise/geschlecht'
import { t } from '@/shell/texte'
import { gehenNach } from '@/shell/wege/zielFolgen'
import { Abschnitt } from './Abschnitt'

/** Whoever only recommends the app can meet people too: they are asked, as others will see them. */
export function KundeWerden() {
  const { laden } = useKonto()
  const { tu, laeuft, fehler } = useTun()
  const [gefragt, setGefragt] = useState(false)
  const [geschlecht, setGeschlecht] = useState<Geschlecht>()
  // Their sign-up left it out, and no suggestion does without it.
  const { gender, waehlbar = [] } = useDaten<GeschlechtStand>('/me/geschlecht').daten ?? {}
  const fehlt = !gender && waehlbar.length > 0
  const titel = t('rolle.kunde_titel', 'Auch Kunde sein')

  const werden = () =>
    tu(async () => {
      if (fehlt) await api('/me/geschlecht', 'POST', { antwort: geschlecht })
      await api('/me/suche', 'PUT', { sichtbarkeit: 'oeffentlich' })
      await ansichtSetzen('kunde')
      await laden()
      gehenNach('/(tabs)/pimo')
    })

  return (
    <Abschnitt titel={titel}>
      <Schrift art="neben" farbe="nebel">
        {`${t('pr.kunde_text', 'Als reiner Promoter hast du den Promoter-Bereich. Wischen, Räume, Umkreis, Reisebegleitung, Chats und PIMO sind für Kunden. Wirst du Kunde, bleibt dein Portal genau wie es ist')}.`}
      </Schrift>
      {gefragt ? (
        <>
          <Schrift art="neben">
            {t(
              'pr.kunde_sicher',
              'Du wirst damit für andere sichtbar und richtest als Nächstes dein Profil ein.',
            )}
          </Schrift>
          {fehlt ? (
            <Chipwahl
              name={t('konto.d_geschlecht', 'Geschlecht')}
              werte={waehlbar.map((eines) => [eines, geschlechtname(eines)])}
              wert={geschlecht}
              onWahl={setGeschlecht}
            />
          ) : null}
          <View style={stil.reihe}>
            <Knopf
              klein
              titel={t('pr.kunde_ja', 'Ja, Kunde werden')}
              laedt={laeuft}
              disabled={fehlt && !geschlecht}
              onPress={werden}
            />
            <Knopf klein leise titel={t('pr.kunde_nein', 'Doch nicht')} onPress={() => setGefragt(false)} />
          </View>
        </>
      ) : (
        <Knopf
          klein
          icon="heart"
          titel={t('rolle.kunde_knopf', 'Auch Kunde sein')}
          onPress={() => setGefragt(true)}
        />
      )}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </Abschnitt>
  )
}

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: ABSTAND.s },
})
