import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { api } from '@/shell/daten/api'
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

export interface GezeigteAnfrage extends NeuesGeraet {
  /** Others ask too: the code goes for all of them. */
  mehrere: boolean
}

/** Says yes or no to a new device that would like to join this account. */
export function GeraetAnfrage({ anfrage, onZu }: { anfrage: GezeigteAnfrage; onZu: () => void }) {
  const { id, geraet, land, code, nur_code, mehrere } = anfrage
  const { tu, laeuft, fehler } = useTun()
  const [ergebnis, setErgebnis] = useState('')
  const [bejaht, setBejaht] = useState(false)

  const antworten = (ja: boolean) =>
    tu(async () => {
      try {
        const antwort = await api<{ text?: string } | null>(pfad`/me/geraet-anfragen/${id}`, 'POST', { ja })
        setErgebnis(ja ? bestaetigt() : antwort?.text || abgelehnt())
        setBejaht(ja)
      } catch (grund) {
        // Run out, or answered on another device: there is nothing left to decide.
        if (!(grund instanceof ApiFehler) || ![404, 409, 410].includes(grund.status)) throw grund
        setErgebnis(grund.message)
        setBejaht(false)
      }
    })

  return (
    <Dialog frage fest titel={t('gaf.titel', 'Neue Anmeldung — bist du das?')} onZu={onZu}>
      {ergebnis ? (
        <>
          <Schrift aria-live="polite">{ergebnis}</Schrift>
          <Platz luecke={12}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
          <Knopf titel={t('kz.ok', 'OK')} onPress={onZu} disabled={laeuft} />
          {bejaht ? (
            <Knopf
              leise
              titel={t('gaf.doch_nicht', 'Das war ich nicht – abmelden')}
              onPress={() => antworten(false)}
              laedt={laeuft}
            />
          ) : null}
        </>
      ) : (
        <>
          <Schrift>
            {mehrere
              ? t('gaf.frage_mehrere', 'Gerade möchten sich mehrere Geräte bei deinem VELUN-Konto anmelden.')
              : t('gaf.frage', 'Jemand meldet sich gerade auf {geraet} ({ort}) bei deinem VELUN-Konto an.', {
                  geraet: geraet || 'Web',
                  ort: land ? landName(land) : t('gaf.ort_unbekannt', 'Ort unbekannt'),
                })}
          </Schrift>
          {code ? (
            <>
              <Schrift art="neben" farbe="nebel">
                {mehrere
                  ? t('gaf.code_mehrere', 'Ist eines davon deines? Tipp dort diesen Code ein:')
                  : nur_code
                    ? t('gaf.code_nur', 'Bist du das, tipp auf dem neuen Gerät diesen Code ein:')
                    : t('gaf.code_zeigen', 'Oder tippe auf dem neuen Gerät diesen Code ein:')}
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
          {nur_code ? (
            <Knopf titel={t('app.fertig', 'Fertig')} onPress={onZu} disabled={laeuft} />
          ) : (
            <Knopf titel={t('gaf.ja', 'Ja, ich bin es')} onPress={() => antworten(true)} laedt={laeuft} />
          )}
          <Knopf leise titel={t('gaf.nein', 'Nein')} onPress={() => antworten(false)} disabled={laeuft} />
        </>
      )}
    </Dialog>
  )
}

const bestaetigt = () => t('gaf.bestaetigt', 'Bestätigt — das neue Gerät ist gleich angemeldet.')
const abgelehnt = () => t('gaf.abgelehnt', 'Abgelehnt. Passwortlos — ohne dein Ja kommt niemand hinein.')

const stil = StyleSheet.create({ code: { letterSpacing: 4, textAlign: 'center' } })
