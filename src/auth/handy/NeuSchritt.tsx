/*
 * Collects what a new account needs and registers it with the token that proves the phone number.
 * `registrieren` first checks on the device, then sends the answers together with the details of
 * the invitation, and hands the session to `fertig`. The question about the inviter lives in a
 * component of its own, which reports here whether it is open and whether somebody was chosen.
 * Refusals and failed checks go the same way, as errors thrown inside `tu`.
 */
import { useState } from 'react'
import { EinladerFrage } from '@/promoter/einladerfrage/EinladerFrage'
import { tippgeberLesen } from '@/promoter/tippgeber'
import { einladerUeberstimmt } from '@/promoter/ueberstimmt'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { NAME_MAX } from '@/shell/grenzen'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Titel } from '@/shell/kit/seite/Titel'
import { Weblink } from '@/shell/kit/Weblink'
import { ABSTAND } from '@/shell/masse'
import { sprache, t } from '@/shell/texte'
import { einladungsfelder } from '../beitritt/einladungsfelder'
import { nummerRein } from '../beitritt/felder'
import { zuJungFuer } from '../felder/alterKlaeren'
import { GERAET } from '../geraet/geraet'
import { AGB_VERSION } from '../grenzen'
import type { Angemeldet } from '../typen'
import { NummerAendern } from './NummerAendern'
import { neuFehler } from './neuFehler'

interface Props {
  /** Proves the number that the new account is for. */
  anmelde_token: string
  /**
   * Only for the age check here; the request doesn't contain it, as `anmelde_token` stands for the
   * number.
   */
  nummer: string
  land: string
  /**
   * Where the switch stands at first; a later change of it doesn't move the switch.
   */
  findbarVorgabe: boolean
  fertig: (angemeldet: Angemeldet, neu: true) => Promise<void>
  /** To another number. */
  zurueck: () => void
}

/** The few questions before a new person is a member. */
export function NeuSchritt({ anmelde_token, nummer, land, findbarVorgabe, fertig, zurueck }: Props) {
  // A `tu` of its own, apart from the one of the screen around it.
  const { tu, laeuft, fehler, setFehler } = useTun()
  const [vorname, setVorname] = useState('')
  const [volljaehrig, setVolljaehrig] = useState(false)
  const [findbar, setFindbar] = useState(findbarVorgabe)
  const [einladerOffen, setEinladerOffen] = useState(false)
  // False also while the question has no answer yet; true only after it was finished without a
  // choice.
  const [niemand, setNiemand] = useState(false)
  // The key of the question about the inviter: from 0 to 1 it is built anew and forgets its
  // answer.
  const [frage, setFrage] = useState(0)

  const registrieren = () =>
    tu(async () => {
      // Checked before anything is sent, and thrown so that the steps below don't run.
      const fehlt = neuFehler({ einladerOffen, vorname, volljaehrig })
      if (fehlt) throw new Error(fehlt)
      const zuJung = await zuJungFuer(undefined, nummerRein(nummer))
      if (zuJung) throw new Error(zuJung)
      const angemeldet = await api<Angemeldet>('/auth/telefon/registrieren', 'POST', {
        anmelde_token,
        vorname: vorname.trim(),
        volljaehrig,
        findbar,
        agb_version: AGB_VERSION,
        sprache,
        land,
        ...GERAET,
        ...einladungsfelder(await tippgeberLesen(), niemand, einladerUeberstimmt()),
      }).catch((grund) => {
        // Only the invited may join: whoever said "nobody" is asked once more.
        if (grund instanceof ApiFehler && grund.status === 403) setFrage(frage + 1)
        // Passed on after the 403 was noted: swallowed, it would let `fertig` run without a
        // session.
        throw grund
      })
      // Awaited, so that the button goes on loading until the person is signed in.
      await fertig(angemeldet, true)
    })

  return (
    <>
      <Titel text={t('hy.willkommen', 'Willkommen bei VELUN')} />
      <Eingabe
        label={t('hy.vorname', 'Dein Vorname')}
        value={vorname}
        onChangeText={setVorname}
        autoComplete="given-name"
        textContentType="givenName"
        maxLength={NAME_MAX}
        autoFocus
      />
      <SchalterZeile
        label={t('hy.ab18', 'Ich bin 18 oder älter')}
        wert={volljaehrig}
        setzen={setVolljaehrig}
      />
      <SchalterZeile
        label={t(
          'tfb.zeile',
          'Freunde, die deine Nummer haben, finden dich auf VELUN — jederzeit im Konto änderbar',
        )}
        wert={findbar}
        setzen={setFindbar}
      />
      <EinladerFrage
        key={frage}
        land={land}
        onOffen={setEinladerOffen}
        onFertig={(gewaehlt) => {
          setNiemand(!gewaehlt)
          // It may have asked for just this answer.
          setFehler('')
        }}
      />
      <Schrift art="neben" farbe="nebel">
        {t('hy.agb_hinweis', "Mit «Los geht's» akzeptierst du die")}{' '}
        <Weblink weg="/agb" text={t('reg.agb_name', 'AGB')} /> {t('reg.agb_und', 'und')}{' '}
        <Weblink weg="/datenschutz" text={t('reg.datenschutz', 'Datenschutzerklärung')} />.
      </Schrift>
      <Platz luecke={ABSTAND.m}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
      <Knopf titel={t('hy.los', "Los geht's")} onPress={registrieren} laedt={laeuft} />
      <NummerAendern onPress={zurueck} disabled={laeuft} />
    </>
  )
}
