import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { Titel } from '@/shell/kit/seite/Titel'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { useZurueck } from '@/shell/wege/useZurueck'
import { Emailfeld } from '../felder/Emailfeld'
import { GeraetWarten } from '../geraet/GeraetWarten'
import { OhneCode } from '../geraet/OhneCode'
import { Marke } from '../marke/Marke'
import { Schein } from '../marke/Schein'
import { usePerFinger } from '../schluessel/usePerFinger'
import { SozialKnoepfe } from '../sozial/SozialKnoepfe'
import type { EmailCodeGesendet } from '../typen'
import { useAnmelden } from '../useAnmelden'
import { MitPasswort } from './MitPasswort'

/** Members sign in there even while new people can't join by phone. */
const PER_HANDY = { pathname: '/(auth)/handy', params: { konto: '1' } } as const

/** Every way into an account whose e-mail address the member knows. */
export function Login() {
  const anmelden = useAnmelden()
  const gehen = useGehen()
  const { tu, laeuft, fehler, setFehler } = useTun()
  const perFinger = usePerFinger(tu, anmelden)
  const [getippt, setGetippt] = useState('')
  const [mitPasswort, setMitPasswort] = useState(false)
  const [wartet, setWartet] = useState(false)
  useLaeuft(wartet)
  useZurueck(wartet, () => setWartet(false))
  const email = getippt.trim()

  function adresseDa() {
    if (!email) throw new Error(t('lc.email_zuerst', 'Bitte zuerst deine E-Mail eintragen.'))
  }

  const mitCode = () =>
    tu(async () => {
      adresseDa()
      const { hinweis } = await api<EmailCodeGesendet>('/auth/login-code', 'POST', { email })
      if (hinweis) throw new Error(hinweis)
      gehen({ pathname: '/(auth)/code', params: { email, login: '1' } })
    })

  const perGeraet = () =>
    tu(async () => {
      adresseDa()
      setWartet(true)
    })

  return (
    <Seite mittig titel="" zurueck={PER_HANDY} hintergrund={<Schein />} style={stil.seite}>
      <Marke />
      <Titel
        text={t('app.anmelden', 'Anmelden')}
        unter={t('app.claim', 'Nicht mehr Kontakte. Bessere Begegnungen.')}
      />
      {wartet ? (
        <GeraetWarten ziel={{ email }} onToken={anmelden} onZurueck={() => setWartet(false)} />
      ) : (
        // As a form: browsers then offer to keep the password, and to fill it in.
        <View role="form" style={stil.seite}>
          <Emailfeld
            value={getippt}
            onChangeText={setGetippt}
            autoComplete="username"
            onSubmitEditing={() => mitPasswort || mitCode()}
          />
          <Platz luecke={ABSTAND.m}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
          <Knopf
            leise={mitPasswort}
            titel={t('af.code_schicken', 'Code per E-Mail schicken')}
            icon="mail-outline"
            onPress={mitCode}
            laedt={laeuft && !mitPasswort}
            disabled={laeuft}
          />
          {mitPasswort ? (
            <MitPasswort email={email} {...{ tu, laeuft }} />
          ) : (
            <>
              <Schrift art="neben" farbe="nebel" style={stil.mitte}>
                {t(
                  'af.kein_passwort',
                  'Kein Passwort nötig — du meldest dich immer mit einem Code an, den wir dir per E-Mail schicken.',
                )}
              </Schrift>
              <Textknopf
                titel={t('af.mit_passwort', 'Du hast selbst ein Passwort gesetzt? Mit Passwort anmelden')}
                onPress={() => setMitPasswort(true)}
                mittig
              />
            </>
          )}
          <OhneCode {...{ perGeraet, perFinger, laeuft }} />
          <Knopf
            leise
            klein
            titel={`📱 ${t('hy.knopf', 'Mit Handynummer weiter')}`}
            onPress={() => gehen(PER_HANDY)}
          />
        </View>
      )}
      <SozialKnoepfe onFehler={setFehler} />
      <Textknopf
        titel={`${t('app.noch_kein_konto', 'Noch kein Konto?')} ${t('app.registrieren', 'Registrieren')}`}
        onPress={() => gehen('/(auth)/register')}
        mittig
      />
    </Seite>
  )
}

const stil = StyleSheet.create({
  seite: { gap: ABSTAND.m },
  mitte: { textAlign: 'center' },
})
