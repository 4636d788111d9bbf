import { useRouter } from 'expo-router'
import { useState } from 'react'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { useVersuch } from '@/shell/daten/useVersuch'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Landfeld } from '@/shell/kit/feld/Landfeld'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Leer } from '@/shell/kit/seite/Leer'
import { Seite } from '@/shell/kit/seite/Seite'
import { Titel } from '@/shell/kit/seite/Titel'
import { Textknopf } from '@/shell/kit/Textknopf'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useZurueck } from '@/shell/wege/useZurueck'
import type { Geschlecht } from '../beitritt/typen'
import { CodeFeld } from '../CodeFeld'
import { CODE_ZIFFERN, nurZiffern } from '../codeAusText'
import { alterKlaeren } from '../felder/alterKlaeren'
import { Emailfeld } from '../felder/Emailfeld'
import { Frage } from '../felder/Frage'
import { Geschlechtwahl } from '../felder/Geschlechtwahl'
import { datumAus, type Geburtstag, KEIN_TAG } from '../felder/geburtstag'
import { Tagfelder } from '../felder/Tagfelder'
import { GERAET } from '../geraet/geraet'
import { mitAusweis } from '../mitAusweis'
import type { Angemeldet, Ergaenzung, ErgaenzungGesendet } from '../typen'
import { kontenZusammenfuehren } from '../zusammenfuehren/angebot'

/** Makes a full account of one that was for chatting alone. */
export function Vervollstaendigen() {
  const { me, weiterMit } = useKonto()
  const router = useRouter()
  const { tu, laeuft, fehler } = useTun()
  const versuch = useVersuch()
  const [email, setEmail] = useState('')
  const [geburtstag, setGeburtstag] = useState<Geburtstag>(KEIN_TAG)
  const [geschlecht, setGeschlecht] = useState<Geschlecht>()
  const [gewaehlt, setLand] = useState('')
  const [codeAn, setCodeAn] = useState('')
  const [code, setCode] = useState('')
  const land = gewaehlt || me?.country || 'CH'
  const [neuer, setNeuer] = useState(false)
  useLaeuft(Boolean(email || codeAn))
  const zumFormular = () => {
    setCodeAn('')
    setCode('')
    setNeuer(false)
  }
  useZurueck(Boolean(codeAn), zumFormular)

  async function senden() {
    const birth_date = datumAus(geburtstag)
    if (!birth_date) throw new Error(t('app.r_datum_f', 'Bitte Tag, Monat und Jahr eingeben.'))
    if (!geschlecht)
      throw new Error(`${t('reg.ich_bin', 'Ich bin')}: ${t('app.r_geschlecht_f', 'Bitte wählen')}.`)
    if (!(await alterKlaeren(geburtstag))) return
    const angaben: Ergaenzung = { email: email.trim(), birth_date, gender: geschlecht, country: land }
    const antwort = await mitAusweis(t('konto.sichern_titel', 'Konto sichern'), (nachweis) =>
      api<ErgaenzungGesendet>('/me/vervollstaendigen', 'POST', { ...angaben, nachweis }),
    )
    if (!antwort) return
    if (!antwort.zusammenfuehren) return setCodeAn(antwort.email ?? '')
    if (await kontenZusammenfuehren(antwort.zusammenfuehren)) {
      router.replace('/')
    }
  }

  const nochmal = () =>
    tu(async () => {
      setNeuer(false)
      await senden()
      setCode('')
      setNeuer(true)
    })

  const bestaetigen = (ganz: string) =>
    tu(async () => {
      const beweis = { email: codeAn, code: ganz, ...GERAET }
      const { token } = await api<Angemeldet>('/auth/verify', 'POST', beweis, { name: versuch(ganz) })
      await weiterMit(token)
      router.replace('/einrichten')
    })

  function tippen(eingabe: string) {
    const neu = nurZiffern(eingabe)
    setCode(neu)
    if (neu !== code && neu.length === CODE_ZIFFERN) bestaetigen(neu)
  }

  if (me && !me.nur_chat && !codeAn && !laeuft) {
    return (
      <Seite titel="">
        <Leer icon="checkmark" titel={t('vp.schon', 'Dein Konto ist schon ein volles VELUN-Konto.')} />
      </Seite>
    )
  }
  const meldung = <Platz luecke={ABSTAND.l}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
  return (
    <Seite titel="" zurueck="/(tabs)/profil">
      <Titel
        text={`${t('vp.titel', 'VELUN entdecken')} ✨`}
        unter={`${t('vp.text', 'Mit dem vollen VELUN-Profil lernst du neue Leute kennen: Vorschläge, Räume, Events, PIMO. Deine Chats und Freunde bleiben, wie sie sind')}.`}
      />
      {codeAn ? (
        <>
          <Hinweis
            art="ok"
            text={t('app.code_geschickt', 'Wir haben einen 6-stelligen Code an {email} geschickt.', {
              email: codeAn,
            })}
          />
          <Platz luecke={ABSTAND.l}>
            {neuer ? <Hinweis art="ok" text={t('app.code_unterwegs', 'Neuer Code ist unterwegs.')} /> : null}
          </Platz>
          <CodeFeld wert={code} tippen={tippen} />
          {meldung}
          <Knopf
            titel={t('code.bestaetigen', 'Bestätigen')}
            onPress={() => bestaetigen(code)}
            laedt={laeuft}
            disabled={code.length !== CODE_ZIFFERN}
          />
          <Knopf
            leise
            titel={t('app.code_nochmals', 'Code nochmals senden')}
            onPress={nochmal}
            disabled={laeuft}
          />
          <Textknopf mittig titel={t('vp.email_aendern', 'E-Mail-Adresse ändern')} onPress={zumFormular} />
        </>
      ) : (
        <>
          <Emailfeld value={email} onChangeText={setEmail} />
          <Tagfelder titel={t('sozial.geburtstag', 'Geburtstag')} wert={geburtstag} setzen={setGeburtstag} />
          <Geschlechtwahl wert={geschlecht} setzen={setGeschlecht} />
          <Frage titel={t('g.land', 'Land')}>
            <Landfeld wert={land} setzen={setLand} />
          </Frage>
          <Schrift art="klein" farbe="nebel">
            {t(
              'vp.danach',
              'Danach: E-Mail bestätigen, Profilbild und ein Live-Selfie (nur zur Verifizierung).',
            )}
          </Schrift>
          {meldung}
          <Knopf titel={t('vp.knopf', 'Weiter')} onPress={() => tu(senden)} laedt={laeuft} />
        </>
      )}
    </Seite>
  )
}
