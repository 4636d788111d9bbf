import { router } from 'expo-router'
import { useState } from 'react'
import { View } from 'react-native'
import { api } from '@/shell/daten/api'
import { WEBSITE } from '@/shell/daten/einstellungen'
import { useTun } from '@/shell/daten/useTun'
import { useVersuch } from '@/shell/daten/useVersuch'
import { website } from '@/shell/daten/website'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useParameter } from '@/shell/useParameter'
import { Emailfeld } from '../felder/Emailfeld'
import { Passwortfeld } from '../felder/Passwortfeld'
import { GERAET } from '../geraet/geraet'
import type { Angemeldet } from '../typen'
import { kennwortFehler } from './kennwortFehler'
import { tokenAus } from './tokenAus'

/** `token` comes with the link of the mail, when that opens the app. */
type Parameter = { email?: string; token?: string }

/** Sets a new password, by a link that goes to the account's address. */
export function PasswortBildschirm({ aendern = false }) {
  const parameter = useParameter<Parameter>()
  const { token: angemeldet, me, anmelden, weiterMit } = useKonto()
  const versuch = useVersuch()
  const anfordern = useTun()
  const setzen = useTun()
  const [getippt, setGetippt] = useState<string>()
  const [unterwegs, setUnterwegs] = useState(false)
  const [link, setLink] = useState(parameter.token ?? '')
  const [neues, setNeues] = useState('')
  const [nochmals, setNochmals] = useState('')
  const fest = aendern ? me?.email : undefined
  const email = fest || (getippt ?? parameter.email ?? me?.email ?? '')

  const linkSenden = () =>
    anfordern.tu(async () => {
      await api('/auth/passwort-vergessen', 'POST', { email: email.trim() })
      setUnterwegs(true)
    })

  const speichern = () =>
    setzen.tu(async () => {
      const fehlt = kennwortFehler(neues, nochmals)
      if (fehlt) throw new Error(fehlt)
      const angaben = { token: tokenAus(link), password: neues, ...GERAET }
      const { token } = await api<Angemeldet>('/auth/passwort-neu', 'POST', angaben, {
        name: versuch(angaben.token + neues),
      })
      // A member goes on with the same account, and with what still waits to be sent.
      await (angemeldet ? weiterMit(token) : anmelden(token))
      router.replace('/(tabs)/entdecken')
    })

  return (
    <Seite
      titel={aendern ? t('ui.pw_aendern', 'Passwort ändern') : t('ui.pw_vergessen', 'Passwort vergessen')}
      zurueck={aendern ? '/konto' : '/(auth)/login'}
    >
      <Schrift art="neben" farbe="nebel">
        {aendern
          ? t(
              'ui.pw_aendern_t',
              'Zur Sicherheit über deine E-Mail: Wir schicken dir einen Link. Danach sind alle Geräte abgemeldet — dieses Handy meldet sich gleich wieder an.',
            )
          : t('ui.pw_vergessen_t', 'Gib deine E-Mail ein. Ist sie bei VELUN, kommt ein Link zum Neusetzen.')}
      </Schrift>
      {/* As a form: browsers then keep the new password with the address. */}
      <View role="form" style={{ gap: ABSTAND.l }}>
        <Emailfeld
          value={email}
          onChangeText={setGetippt}
          editable={!fest}
          autoComplete="username"
          onSubmitEditing={linkSenden}
        />
        <Knopf
          leise={unterwegs || link !== ''}
          titel={
            unterwegs ? t('ui.pw_nochmals', 'Nochmals senden') : t('ui.pw_link', 'Link per E-Mail senden')
          }
          onPress={linkSenden}
          laedt={anfordern.laeuft}
          disabled={!email.includes('@')}
        />
        <Platz luecke={ABSTAND.l}>
          {anfordern.fehler ? (
            <Hinweis art="fehler" text={anfordern.fehler} />
          ) : unterwegs ? (
            <Hinweis
              art="ok"
              text={t(
                'ui.pw_gesendet',
                'Wenn die Adresse bei VELUN ist, ist der Link unterwegs. Schau auch im Spam-Ordner.',
              )}
            />
          ) : null}
        </Platz>
        <Schrift art="blatt" role="heading" aria-level={2}>
          {t('ui.pw_schritt2', 'Neues Passwort setzen')}
        </Schrift>
        <Eingabe
          label={t('ui.pw_link_einfuegen', 'Link aus der Mail (einfügen)')}
          value={link}
          onChangeText={setLink}
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="off"
          placeholder={`${website(WEBSITE)}/passwort-neu?token=…`}
        />
        <Passwortfeld neu label={t('ui.pw_neu', 'Neues Passwort')} value={neues} onChangeText={setNeues} />
        <Passwortfeld
          neu
          label={t('ui.pw_neu2', 'Nochmals')}
          value={nochmals}
          onChangeText={setNochmals}
          onSubmitEditing={speichern}
        />
        <Platz luecke={ABSTAND.l}>
          {setzen.fehler ? <Hinweis art="fehler" text={setzen.fehler} /> : null}
        </Platz>
        <Knopf
          leise={!unterwegs && !link}
          titel={t('ui.pw_speichern', 'Passwort speichern')}
          onPress={speichern}
          laedt={setzen.laeuft}
          disabled={!link.trim() || !neues}
        />
      </View>
    </Seite>
  )
}
