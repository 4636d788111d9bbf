import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { beiPush } from '@/platform/push/push'
import { sichtbar } from '@/platform/sichtbar'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
import { immerWieder } from '@/shell/daten/immerWieder'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Dialog } from '@/shell/kit/blatt/Dialog'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { landName } from '@/shell/schreibweise/laender'
import { t } from '@/shell/texte'
import type { NeuesGeraet } from '../typen'

const ALLE_MS = 15_000

/** Asks on a device that is signed in whether a new one may join it. */
export function GeraetAnfrageHost({ token }: { token: string }) {
  const [anfrage, setAnfrage] = useState<NeuesGeraet>()
  const gezeigt = useRef(new Set<string>())
  const offen = useRef(false)

  useEffect(() => {
    let da = true
    async function nachsehen() {
      if (offen.current || !sichtbar()) return
      try {
        const { anfragen = [] } = await api<{ anfragen?: NeuesGeraet[] }>(
          '/me/geraet-anfragen',
          'GET',
          undefined,
          {
            token,
          },
        )
        const neue = anfragen.find(({ id }) => !gezeigt.current.has(id))
        if (!da || !neue || offen.current) return
        gezeigt.current.add(neue.id)
        offen.current = true
        setAnfrage(neue)
      } catch (grund) {
        const abgemeldet = grund instanceof ApiFehler && grund.status === 403
        if (__DEV__ && !abgemeldet) console.warn('[geraet]', grund)
      }
    }
    nachsehen()
    const ende = immerWieder(nachsehen, ALLE_MS)
    // The notification comes sooner than the next look.
    const ohnePush = beiPush((daten) => {
      if ((daten as { art?: unknown } | null)?.art === 'anmeldung') nachsehen()
    })
    return () => {
      da = false
      ende()
      ohnePush()
    }
  }, [token])

  function zu() {
    offen.current = false
    setAnfrage(undefined)
  }
  return anfrage ? <Anfrage key={anfrage.id} anfrage={anfrage} onZu={zu} /> : null
}

function Anfrage({ anfrage, onZu }: { anfrage: NeuesGeraet; onZu: () => void }) {
  const { id, geraet, land, code } = anfrage
  const { tu, laeuft, fehler } = useTun()
  const [ergebnis, setErgebnis] = useState('')

  const antworten = (ja: boolean) =>
    tu(async () => {
      try {
        const antwort = await api<{ text?: string } | null>(pfad`/me/geraet-anfragen/${id}`, 'POST', { ja })
        setErgebnis(ja ? bestaetigt() : antwort?.text || abgelehnt())
      } catch (grund) {
        // Run out, or answered on another device: there is nothing left to decide.
        if (!(grund instanceof ApiFehler) || ![404, 409, 410].includes(grund.status)) throw grund
        setErgebnis(grund.message)
      }
    })

  return (
    <Dialog frage fest titel={t('gaf.titel', 'Neue Anmeldung — bist du das?')} onZu={onZu}>
      {ergebnis ? (
        <>
          <Schrift aria-live="polite">{ergebnis}</Schrift>
          <Knopf titel={t('kz.ok', 'OK')} onPress={onZu} />
        </>
      ) : (
        <>
          <Schrift>
            {t('gaf.frage', 'Jemand meldet sich gerade auf {geraet} ({ort}) bei deinem VELUN-Konto an.', {
              geraet: geraet || 'Web',
              ort: land ? landName(land) : t('gaf.ort_unbekannt', 'Ort unbekannt'),
            })}
          </Schrift>
          {code ? (
            <>
              <Schrift art="neben" farbe="nebel">
                {t('gaf.code_zeigen', 'Oder tippe auf dem neuen Gerät diesen Code ein:')}
              </Schrift>
              <Schrift art="titel" style={stil.code}>
                {code.replace(/^(\d{3})(\d{3})$/, '$1 $2')}
              </Schrift>
            </>
          ) : null}
          <Schrift art="neben" farbe="nebel">
            {t('gaf.nicht_du', 'Nicht du? Tippe «Nein» und gib den Code niemandem weiter.')}
          </Schrift>
          <Platz luecke={12}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
          <Knopf titel={t('gaf.ja', 'Ja, ich bin es')} onPress={() => antworten(true)} laedt={laeuft} />
          <Knopf leise titel={t('gaf.nein', 'Nein')} onPress={() => antworten(false)} disabled={laeuft} />
        </>
      )}
    </Dialog>
  )
}

const bestaetigt = () => t('gaf.bestaetigt', 'Bestätigt — das neue Gerät ist gleich angemeldet.')
const abgelehnt = () => t('gaf.abgelehnt', 'Abgelehnt. Passwortlos — ohne dein Ja kommt niemand hinein.')

const stil = StyleSheet.create({ code: { letterSpacing: 4, textAlign: 'center' } })
