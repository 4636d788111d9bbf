import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { CodeZeile } from '@/auth/CodeZeile'
import { Emailfeld } from '@/auth/felder/Emailfeld'
import { mitAusweis } from '@/auth/mitAusweis'
import { kontenZusammenfuehren } from '@/auth/zusammenfuehren/angebot'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { useVersuch } from '@/shell/daten/useVersuch'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import type { Me } from '@/shell/typen'
import { useKontoseite, useKontoTun } from '../kontoseite'
import type { Gesichert } from '../typen'

/** The account's e-mail address: a second way into one that began with a number, and changed here by all. */
export function SichernKarte({ me: { konto_gesichert, nur_chat, email } }: { me: Me }) {
  const { melden, kontoNeuLaden } = useKontoseite()
  const senden = useTun(melden)
  const pruefen = useKontoTun()
  const versuch = useVersuch()
  const [adresse, setAdresse] = useState('')
  const [anders, setAnders] = useState(false)
  const [codeAn, setCodeAn] = useState<string>()
  const [code, setCode] = useState('')
  const gesichert = konto_gesichert || (!nur_chat && email)
  const titel = t('konto.sichern_titel', 'Konto sichern')

  function schliessen() {
    setCode('')
    setAdresse('')
    setCodeAn(undefined)
    setAnders(false)
  }

  const codeHolen = () =>
    senden.tu(async () => {
      const antwort = await mitAusweis(titel, (nachweis) =>
        api<Gesichert>('/me/konto-sichern', 'POST', { email: adresse.trim(), nachweis }),
      )
      if (!antwort) return
      if (!antwort.zusammenfuehren) return setCodeAn(antwort.email_maskiert ?? '')
      await kontenZusammenfuehren(antwort.zusammenfuehren)
      await kontoNeuLaden()
    })

  const bestaetigen = () =>
    pruefen.tu(async () => {
      await api('/me/konto-sichern/bestaetigen', 'POST', { code: code.trim() }, { name: versuch(code) })
      schliessen()
    })

  return (
    <Faltkarte
      name="sichern"
      titel={titel}
      icon="shield-checkmark-outline"
      stand={gesichert ? (email ?? undefined) : undefined}
      wartet={!gesichert || codeAn !== undefined}
    >
      {gesichert && !anders ? (
        <>
          <Schrift art="neben" farbe="minze">
            {'✓ '}
            {t(
              'konto.sichern_ok',
              'Konto gesichert mit {email} — damit meldest du dich auch ohne Handynummer an.',
              { email: email ?? '' },
            )}
          </Schrift>
          <Knopf
            klein
            leise
            titel={t('konto.sichern_anders', 'E-Mail ändern')}
            onPress={() => setAnders(true)}
            style={stil.knopf}
          />
        </>
      ) : (
        <>
          <Schrift art="neben" farbe="nebel">
            {gesichert
              ? t(
                  'konto.sichern_neu',
                  'Wie lautet deine neue Adresse? Bis du sie bestätigst, gilt {email}.',
                  {
                    email: email ?? '',
                  },
                )
              : t(
                  'konto.sichern_text',
                  'Hinterlege eine E-Mail. Geht deine Handynummer einmal verloren oder wechselst du sie, meldest du dich damit wieder an — deine Chats und Freunde bleiben.',
                )}
          </Schrift>
          <Emailfeld
            placeholder={t('konto.sichern_platz', 'lea@beispiel.ch')}
            value={adresse}
            onChangeText={setAdresse}
            onSubmitEditing={codeHolen}
          />
          <Knopf
            klein
            leise={codeAn !== undefined}
            titel={t('konto.sichern_code', 'Code per E-Mail')}
            laedt={senden.laeuft}
            onPress={codeHolen}
            style={stil.knopf}
          />
          {codeAn === undefined ? null : (
            <>
              <Schrift art="neben" aria-live="polite">
                {t('konto.sichern_unterwegs', 'Code an {email} geschickt — bitte eingeben.', {
                  email: codeAn,
                })}
              </Schrift>
              <CodeZeile wert={code} setzen={setCode} />
              <Knopf
                klein
                titel={t('tel.bestaetigen', 'Bestätigen')}
                laedt={pruefen.laeuft}
                onPress={bestaetigen}
                style={stil.knopf}
              />
            </>
          )}
          {gesichert ? (
            <Knopf
              klein
              leise
              titel={t('g.abbrechen', 'Abbrechen')}
              disabled={pruefen.laeuft}
              onPress={schliessen}
              style={stil.knopf}
            />
          ) : null}
        </>
      )}
    </Faltkarte>
  )
}

const stil = StyleSheet.create({ knopf: { alignSelf: 'flex-start' } })
