import { StyleSheet } from 'react-native'
import { api } from '@/shell/daten/api'
import { SUPPORT_EMAIL } from '@/shell/daten/einstellungen'
import { useDaten } from '@/shell/daten/useDaten'
import { jaNein } from '@/shell/fragen/jaNein'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { geschlechtname } from '@/shell/schreibweise/geschlecht'
import { t } from '@/shell/texte'
import type { Geschlecht, GeschlechtStand } from '../typen'
import { useKontoTun } from './kontoseite'

/** What the member is; it changes once by their own hand. */
export function GeschlechtKarte() {
  const { daten, laedt: kommt, neuLaden } = useDaten<GeschlechtStand>('/me/geschlecht')
  const { tu, laeuft } = useKontoTun()
  const titel = t('konto.d_geschlecht', 'Geschlecht')
  const kopf = { name: 'geschlecht', titel, icon: 'person-outline' } as const
  if (!daten) return kommt ? <Faltkarte {...kopf} /> : null
  const { gender, frage_offen, darf_aendern, waehlbar = [] } = daten

  const antworten = (antwort: Geschlecht | 'stimmt') =>
    tu(async () => {
      await api('/me/geschlecht', 'POST', { antwort })
      await neuLaden()
    })

  async function aendern(neu: Geschlecht) {
    const ja = await jaNein({
      titel,
      text: t(
        'gfr.nur_einmal',
        'Selbst ändern geht nur einmal — danach über den Support. Jetzt auf «{wahl}» ändern?',
        { wahl: geschlechtname(neu) },
      ),
      ja: t('gfr.aendern', 'Ändern'),
    })
    if (ja) antworten(neu)
  }

  return (
    <Faltkarte {...kopf} stand={gender ? geschlechtname(gender) : undefined} wartet={Boolean(frage_offen)}>
      {frage_offen ? (
        <Schrift art="neben">
          {t('gfr.karte_frage', 'Das VELUN-Team bittet dich, deine Angabe kurz zu prüfen. Du entscheidest.')}
        </Schrift>
      ) : null}
      <Schrift>
        {t('gfr.ich_bin', 'Ich bin: {wahl}', { wahl: gender ? geschlechtname(gender) : '–' })}
      </Schrift>
      {frage_offen ? (
        <Knopf
          klein
          titel={t('gfr.stimmt_so', 'Stimmt so')}
          laedt={laeuft}
          onPress={() => antworten('stimmt')}
          style={stil.knopf}
        />
      ) : null}
      {darf_aendern ? (
        waehlbar
          .filter((wahl) => wahl !== gender)
          .map((wahl) => (
            <Knopf
              key={wahl}
              klein
              leise
              titel={t('gfr.aendern_auf', 'Ändern auf «{wahl}»', { wahl: geschlechtname(wahl) })}
              disabled={laeuft}
              onPress={() => aendern(wahl)}
              style={stil.knopf}
            />
          ))
      ) : (
        <Schrift art="klein" farbe="nebel">
          {t('gfr.support', 'Weitere Änderungen über den Support (')}
          {SUPPORT_EMAIL}).
        </Schrift>
      )}
    </Faltkarte>
  )
}

const stil = StyleSheet.create({ knopf: { alignSelf: 'flex-start' } })
