import type { Erlebnisliste } from '@/experiences/typen'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { Zeilen } from '@/shell/kit/einstellung/Zeilen'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { useParameter } from '@/shell/useParameter'
import { erlebnisseBeim } from '../erlebnisseBeim'
import type { Partner, Slots } from '../typen'
import { useVorgaenge } from '../useVorgaenge'
import { Anfragezeile, Buchungszeile } from '../Vorgang'
import { Angaben } from './Angaben'
import { BeimBetrieb } from './BeimBetrieb'
import { Gruppenanfrage } from './Gruppenanfrage'
import { Kalender } from './Kalender'
import { Links } from './Links'

/** A partner business: what it offers, its free slots, and what the member has planned there. */
export function Betrieb() {
  const { id = '', erlebnis } = useParameter<{ id: string; erlebnis: string }>()
  const gehen = useGehen()
  const betrieb = useDaten<Partner>(pfad`/partner/${id}`)
  const slots = useDaten<Slots>(betrieb.daten?.kalender ? pfad`/partner/${id}/slots` : null)
  // Without a calendar there is nothing to load.
  const slotsLaden = async () => slots.weg && slots.neuLaden()
  const { satz, fehler, gut, ...taten } = useVorgaenge(slotsLaden)
  const an = useFunktionen().an('erlebnisse')
  const { daten: alle } = useDaten<Erlebnisliste>(an ? '/me/erlebnisse' : null)

  const erlebnisse = erlebnisseBeim(alle?.erlebnisse, id)
  /** The one whose page led here to ask for a table. */
  const gefragt = erlebnisse.find((eines) => eines.id === erlebnis)
  const buchungen = satz.daten?.buchungen.filter((eine) => eine.partner_id === id) ?? []
  const anfragen = satz.daten?.anfragen.filter((eine) => eine.partner_id === id) ?? []
  const beendet = [...buchungen, ...anfragen].filter(
    ({ status }) => status === 'storniert' || status === 'zurueckgezogen',
  ).length
  const { name, kategorie, ort } = betrieb.daten ?? {}
  const neuLaden = () => Promise.all([betrieb.neuLaden(), satz.neuLaden(), slotsLaden()])

  return (
    <Seite
      titel={name ?? t('bte.partner', 'VELUN-Partner')}
      unter={kategorie && `${t(`partner.kat.${kategorie}`, kategorie)} · ${ort}`}
      fehler={fehler}
      daten={{ ...betrieb, neuLaden }}
      umrisse="karten"
    >
      {(partner) => (
        <>
          <Angaben partner={partner} />
          <Links partner={partner} />
          {gut ? <Hinweis art="ok" text={gut} /> : null}
          {partner.kalender ? (
            <Kalender
              partner={partner}
              slots={slots}
              erlebnisse={erlebnisse}
              beendet={beendet}
              onGebucht={satz.neuLaden}
            />
          ) : null}
          {partner.buchen_url ? <BeimBetrieb adresse={partner.buchen_url} leise={partner.kalender} /> : null}
          <Gruppenanfrage
            key={gefragt?.id}
            fuer={gefragt}
            partner={partner}
            erlebnisse={erlebnisse}
            beendet={beendet}
            onGesendet={satz.neuLaden}
          />
          {buchungen.length ? (
            <Karte titel={t('abu.hier_b', 'Deine Buchungen hier')}>
              <Zeilen>
                {buchungen.map((b) => (
                  <Buchungszeile key={b.id} b={b} taten={taten} />
                ))}
              </Zeilen>
            </Karte>
          ) : null}
          {anfragen.length ? (
            <Karte titel={t('partnerkarte.meine', 'Deine Anfragen hier')}>
              <Zeilen>
                {anfragen.map((a) => (
                  <Anfragezeile key={a.id} a={a} taten={taten} />
                ))}
              </Zeilen>
            </Karte>
          ) : null}
          <Knopf
            leise
            titel={t('abu.titel', 'Meine Buchungen & Anfragen')}
            onPress={() => gehen('/buchungen')}
          />
          <Karte titel={t('partnerkarte.checkin_titel', 'Einchecken vor Ort')} icon="qr-code">
            <Schrift art="neben" farbe="nebel">
              {t(
                'partnerkarte.checkin_text',
                'Bist du beim Betrieb? Scanne den VELUN-QR auf dem Tisch oder an der Kasse — mit der VELUN-App oder der Handykamera. Du bekommst den VELUN-Vorteil als Gutschein, und der Betrieb sieht deinen Besuch.',
              )}
            </Schrift>
            <Knopf
              leise
              titel={t('partnerportal.ci_knopf', 'Jetzt einchecken')}
              onPress={() => gehen('/checkin')}
            />
          </Karte>
        </>
      )}
    </Seite>
  )
}
