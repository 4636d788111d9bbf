import { Redirect, router } from 'expo-router'
import { useState } from 'react'
import { EinrichtungKarte, useEinrichtung } from '@/pimo/einrichtung/EinrichtungKarte'
import { verlustFragen } from '@/shell/ausgang/abmeldenFragen'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Seite } from '@/shell/kit/seite/Seite'
import { zurueckOder } from '@/shell/kit/seite/zurueckOder'
import { Textknopf } from '@/shell/kit/Textknopf'
import { useKonto } from '@/shell/konto/KontoProvider'
import { useAbmelden } from '@/shell/konto/useAbmelden'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Me } from '@/shell/typen'
import { useParameter } from '@/shell/useParameter'
import { alterKlaeren, volljaehrigAb, zuJungFuer } from '../felder/alterKlaeren'
import { datumAus, geburtstagFehler, KEIN_TAG } from '../felder/geburtstag'
import { Tagfelder } from '../felder/Tagfelder'
import { Begruessung } from '../marke/Begruessung'
import type { TelefonStand } from '../typen'
import { nachBeitritt } from './nachBeitritt'

/** Asks for the birth date that the account still lacks. Only who just chats gets past it without one. */
export function Geburtsdatum() {
  const { me, laden } = useKonto()
  const abmelden = useAbmelden(verlustFragen)
  const einrichtung = useEinrichtung()
  const { tu, laeuft, fehler } = useTun()
  const [geburtstag, setGeburtstag] = useState(KEIN_TAG)
  /** Asks how old its people are: the member goes on there. */
  const { erlebnis } = useParameter<{ erlebnis?: string }>()

  const speichern = () =>
    tu(async () => {
      const fehlt = geburtstagFehler(geburtstag)
      if (fehlt) throw new Error(fehlt)
      if (!(await alterKlaeren(geburtstag))) return
      // The account stays closed, and so does the number that was given with its address.
      const { vorgemerkt } = volljaehrigAb(geburtstag) ? await api<TelefonStand>('/me/telefon') : {}
      if (vorgemerkt) await zuJungFuer(geburtstag, vorgemerkt)
      await api('/me/geburtsdatum', 'PUT', { birth_date: datumAus(geburtstag) }).catch((grund) => {
        // Given on another device, or before a lost reply: the account then leads on.
        if (!(grund instanceof ApiFehler) || grund.status !== 409) throw grund
      })
      // `laden` keeps a failure to itself, and without the new record the gate would lead back here.
      await api<Me>('/me')
      await laden()
      if (erlebnis) zurueckOder(router, { pathname: '/erlebnis/[id]', params: { id: erlebnis } })
    })

  if (me && !me.geburt_offen && !erlebnis) return <Redirect href={nachBeitritt(me)} />
  const freiwillig = me?.nur_chat === true
  return (
    <Seite mittig titel={freiwillig ? '' : undefined} zurueck="/(tabs)/pimo">
      <EinrichtungKarte einrichtung={einrichtung} hier={['geburt']} />
      <Begruessung
        von="P"
        titel={t('app.r_geb', 'Wann bist du geboren?')}
        text={t('app.r_geb_t', 'VELUN ist ab 18. Dein Alter wird angezeigt, dein Geburtstag nie.')}
      />
      <Tagfelder wert={geburtstag} setzen={setGeburtstag} />
      <Platz luecke={ABSTAND.l}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
      <Knopf titel={t('g.weiter', 'Weiter')} onPress={speichern} laedt={laeuft} />
      {freiwillig ? null : <Textknopf titel={t('konto.logout', 'Abmelden')} onPress={abmelden} mittig />}
    </Seite>
  )
}
