import { replaceEqualDeep } from '@tanstack/react-query'
import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useState } from 'react'
import { beiSicht } from '@/platform/sichtbar'
import { wegwerfen } from '@/platform/speicher/verwahrung'
import { ausgang } from '../ausgang/ausgang'
import { ApiFehler } from '../daten/ApiFehler'
import { abfragen } from '../daten/abfragen'
import { api } from '../daten/api'
import { erstesBild } from '../daten/erstesBild'
import { immerWieder } from '../daten/immerWieder'
import { pfad } from '../daten/pfad'
import { vomServer } from '../einfach/einfach'
import { fragen } from '../fragen/frage'
import { sprache, spracheSetzen, sprachwunsch, t, texteSetzen, useSprache } from '../texte'
import type { Auswahl, Me } from '../typen'
import { abmeldungMerken } from './abmeldung'
import { kontofach } from './kontofach'
import { kontospracheLesen, kontospracheMerken, kontospracheVergessen } from './kontosprache'
import { meinKonto } from './meinKonto'
import {
  andereFaecher,
  tokenAnderswo,
  tokenLesen,
  tokenLoeschen,
  tokenSetzen,
  tokenTauschen,
  tokenWechseln,
} from './token'
import { useAbgewiesen } from './useAbgewiesen'
import { useAbmeldungen } from './useAbmeldungen'

const NOCHMAL_MS = 20_000

interface Konto {
  /** The first load is over, well or not. */
  bereit: boolean
  /** The sign-in token; empty when signed out. */
  token: string
  /** The account; null when signed out or not loaded yet. */
  me: Me | null
  laden: () => Promise<void>
  anmelden: (token: string) => Promise<void>
  /** The same account goes on under another token, with all that waits to be sent. */
  weiterMit: (token: string) => Promise<void>
  /** Another account of the same person takes over, under its token. */
  wechseln: (token: string, zu: string) => Promise<void>
  /** How often one has: no screen may outlive it. */
  gewechselt: number
  abmelden: () => Promise<void>
}

const nichts = async () => undefined

const KontoCtx = createContext<Konto>({
  bereit: false,
  token: '',
  me: null,
  laden: nichts,
  anmelden: nichts,
  weiterMit: nichts,
  wechseln: nichts,
  gewechselt: 0,
  abmelden: nichts,
})

export const useKonto = () => useContext(KontoCtx)

export function KontoProvider({ children }: { children: ReactNode }) {
  const [bereit, setBereit] = useState(false)
  const [token, setToken] = useState('')
  const [me, setMe] = useState<Me | null>(null)
  const [gewechselt, setGewechselt] = useState(0)

  const vergessen = useCallback(async () => {
    const alt = await tokenLesen()
    const faecher = alt ? [kontofach(alt), ...Object.values(await andereFaecher())] : []
    await tokenLoeschen()
    await kontospracheVergessen()
    // What was begun or not sent yet belongs to the account.
    for (const fach of faecher) wegwerfen(fach).catch(() => undefined)
    setToken('')
    setMe(null)
    abfragen.clear()
  }, [])

  const laden = useCallback(async () => {
    const meins = await tokenLesen()
    // Signed out, or in as someone else, while this load was under way.
    const ueberholt = async () => (await tokenLesen()) !== meins
    setToken(meins)
    if (!meins) return setMe(null)
    const wunsch = sprachwunsch()
    try {
      const konto = await meinKonto(meins)
      if (await ueberholt()) return
      // A language chosen since is newer than this reply.
      if (wunsch === sprachwunsch()) await spracheSetzen(konto.language)
      if (await ueberholt()) return
      vomServer(konto.einfache_ansicht)
      setMe((bisher) => replaceEqualDeep(bisher, konto))
      erstesBild().then(serverTexteLaden)
    } catch (fehler) {
      const abgewiesen = fehler instanceof ApiFehler && fehler.status === 403
      if (abgewiesen && !(await ueberholt())) await vergessen()
    }
  }, [vergessen])

  const anmelden = useCallback(
    async (neu: string) => {
      const bleibt = await tokenSetzen(neu)
      // Another account's record must not stand for this one if the load fails.
      setMe(null)
      await laden()
      if (!bleibt) nichtGemerkt()
    },
    [laden],
  )

  const weiterMit = useCallback(
    async (neu: string) => {
      await tokenWechseln(neu)
      await laden()
    },
    [laden],
  )

  const ich = me?.id ?? ''
  const wechseln = useCallback(
    async (neu: string, zu: string) => {
      await tokenTauschen(neu, ich, zu)
      // In one step: no frame shows one account's records to the other.
      abfragen.clear()
      setToken(neu)
      setMe(null)
      setGewechselt((bisher) => bisher + 1)
      await laden()
    },
    [ich, laden],
  )

  const abmelden = useCallback(async () => {
    const alt = await tokenLesen()
    if (alt) await abmeldungMerken(alt)
    await vergessen()
  }, [vergessen])

  useEffect(() => {
    // Signed out, no account brings its texts: then the device's language holds.
    kontospracheLesen()
      .then((letzte) => Promise.all([spracheSetzen(letzte ?? sprache), laden()]))
      .finally(() => setBereit(true))
  }, [laden])

  const spricht = useSprache()
  useEffect(() => {
    if (ich) kontospracheMerken(spricht)
  }, [ich, spricht])

  useAbgewiesen(laden)
  useAbmeldungen(token)

  useEffect(() => void ausgang.fuer(token), [token])

  // A window left behind would go on showing the chats, and its late sign-out would end the next member's session.
  useEffect(
    () =>
      tokenAnderswo(() => {
        setMe(null)
        abfragen.clear()
        laden()
      }),
    [laden],
  )

  // Started without a connection, tabs and settings wait for the account. Later a step on the website may change it.
  const fehlt = bereit && token !== '' && !me
  useEffect(
    () => (fehlt ? immerWieder(laden, NOCHMAL_MS) : beiSicht((da) => void (da && laden()))),
    [fehlt, laden],
  )

  const konto = useMemo(
    () => ({ bereit, token, me, laden, anmelden, weiterMit, wechseln, gewechselt, abmelden }),
    [bereit, token, me, laden, anmelden, weiterMit, wechseln, gewechselt, abmelden],
  )
  return <KontoCtx value={konto}>{children}</KontoCtx>
}

const nichtGemerkt = () =>
  void fragen({
    titel: t('app.nicht_gemerkt', 'Deine Anmeldung liess sich nicht speichern'),
    text: t(
      'app.nicht_gemerkt_t',
      'Beim nächsten Öffnen meldest du dich neu an. Vielleicht ist der Speicher dieses Geräts voll.',
    ),
    knoepfe: [{ wahl: 'ok', titel: t('g.ok', 'OK') }],
  })

let texteFuer = ''

/** Once for each language: the account itself loads again whenever the member comes back. */
function serverTexteLaden() {
  const fuer = sprache
  if (texteFuer === fuer) return
  api<Auswahl>(pfad`/profil/auswahl?lang=${fuer}`)
    .then(({ texte }) => {
      texteSetzen(texte, fuer)
      texteFuer = fuer
    })
    .catch(() => undefined)
}
