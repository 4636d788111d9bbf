import { useQuery } from '@tanstack/react-query'
import { Redirect, useRouter } from 'expo-router'
import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { useVersuch } from '@/shell/daten/useVersuch'
import { Landfeld } from '@/shell/kit/feld/Landfeld'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Seite } from '@/shell/kit/seite/Seite'
import { zurueckOder } from '@/shell/kit/seite/zurueckOder'
import { sprache, t } from '@/shell/texte'
import { Absichtswahl } from '../beitritt/Absichtswahl'
import { absichtFehler, nameFehler, zusagenFehler } from '../beitritt/beitrittFehler'
import { beitrittsangaben, geschlechtVon } from '../beitritt/beitrittsangaben'
import { ersteAbsicht } from '../beitritt/felder'
import { Namensfelder } from '../beitritt/Namensfelder'
import type { AnmeldungStand } from '../beitritt/typen'
import { useFelder } from '../beitritt/useFelder'
import { Zusagen } from '../beitritt/Zusagen'
import { Frage } from '../felder/Frage'
import { GERAET } from '../geraet/geraet'
import { Begruessung } from '../marke/Begruessung'
import type { Angemeldet } from '../typen'
import { useAnmelden } from '../useAnmelden'
import { type NeuePerson, neuePerson, neuePersonMerken } from './neuePerson'

const ANFANG = '/(auth)/handy'

/** What a person who came by another provider still has to say. */
export function SozialAbschluss() {
  const [person] = useState(neuePerson)
  // After a reload nobody is known any more: the buttons begin anew.
  return person?.vorreg_token ? (
    <Formular person={person} vorreg_token={person.vorreg_token} />
  ) : (
    <Redirect href={ANFANG} />
  )
}

function Formular({ person, vorreg_token }: { person: NeuePerson; vorreg_token: string }) {
  const anmelden = useAnmelden()
  const router = useRouter()
  const versuch = useVersuch()
  const { tu, laeuft, fehler } = useTun()
  const { felder, setzen } = useFelder(vorreg_token, {
    absicht: ersteAbsicht(person.absicht),
    vorname: person.vorname ?? '',
    nachname: person.nachname ?? '',
  })
  const { data } = useQuery({
    queryKey: ['anmeldung'],
    queryFn: () => api<AnmeldungStand>('/auth/anmeldung-stand'),
  })
  const kurz = data?.einfach === true
  // Apple has asked for the name, and wants nobody asked twice. But it tells the name to the first try alone.
  const mitNamen = person.anbieter !== 'apple' || !person.vorname || !person.nachname

  const senden = () =>
    tu(async () => {
      const fehlt = absichtFehler(felder) || (mitNamen && nameFehler(felder)) || zusagenFehler(felder, kurz)
      if (fehlt) throw new Error(fehlt)
      const angaben = {
        ...(await beitrittsangaben(felder, kurz)),
        vorreg_token,
        vorname: felder.vorname.trim(),
        geschlecht: geschlechtVon(felder),
        land: felder.land,
        sprache,
        ...GERAET,
      }
      const { token } = await api<Angemeldet>('/auth/sozial/abschliessen', 'POST', angaben, {
        name: versuch(JSON.stringify(angaben)),
      })
      neuePersonMerken(undefined)
      await anmelden(token, true)
    })

  return (
    <Seite titel="" zurueck={ANFANG}>
      <Begruessung
        von="V"
        titel={t('sozial.fast', 'Fast fertig')}
        text={t(
          'reg.kurz_t',
          'Nur dieser eine Schritt, dann bist du drin. Den Rest machen wir danach gemeinsam.',
        )}
      />
      {person.email_verborgen ? (
        <Hinweis
          text={t(
            'sozial.relay',
            'Du hast deine E-Mail bei Apple verborgen — Mails erreichen dich über Apples Weiterleitung.',
          )}
        />
      ) : null}
      <Absichtswahl wert={felder.absicht} setzen={(absicht) => setzen({ absicht })} />
      {mitNamen ? <Namensfelder felder={felder} setzen={setzen} /> : null}
      <Frage titel={t('g.land', 'Land')}>
        <Landfeld wert={felder.land} setzen={(land) => setzen({ land })} />
      </Frage>
      <Zusagen {...{ felder, setzen, kurz, fehler, laeuft, senden }} />
      <Knopf
        leise
        titel={t('g.abbrechen', 'Abbrechen')}
        onPress={() => zurueckOder(router, ANFANG)}
        disabled={laeuft}
      />
    </Seite>
  )
}
