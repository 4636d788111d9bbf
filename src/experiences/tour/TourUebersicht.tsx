import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { kmText } from '@/shell/schreibweise/einheiten'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { istDabei, laeuft } from '../erlebnis/regeln'
import type { Erlebnis, Tourweg } from '../typen'
import { AmWeg } from './AmWeg'
import { karteOeffnen } from './karteOeffnen'
import { Livestandort } from './Livestandort'
import { wegText } from './regeln'

/** How far a tour leads, what lies along it, and who is on the way. */
export function TourUebersicht({ e, route }: { e: Erlebnis; route: Tourweg }) {
  const { luftlinie, etappen = [], voll } = route
  const partner = useFunktionen().an('partner')
  const gehen = useGehen()
  const dabei = istDabei(e)
  const worte = wegText(route)
  return (
    <Karte titel={t('tk.titel', 'Tour-Karte')} icon="map">
      {worte ? <Schrift staerke={700}>{worte}</Schrift> : null}
      {luftlinie ? (
        <Schrift art="klein" farbe="nebel">
          {t(
            'tk.luftlinie',
            'Luftlinie — noch kein Routendienst eingerichtet. Die Linie verbindet nur die Punkte, ohne Strassen und ohne Fahrzeit.',
          )}
        </Schrift>
      ) : null}
      {etappen.length ? (
        <Schrift role="heading" aria-level={3} staerke={700}>
          {t('tk.etappen', 'Etappen')}
        </Schrift>
      ) : null}
      {etappen.map(({ nr: n, km, nacht }) => (
        <Schrift key={n}>
          {[t('tk.tag_n', 'Tag {n}', { n }), kmText(km), nacht && `🌙 ${nacht}`].filter(Boolean).join(' · ')}
        </Schrift>
      ))}
      {/* Whoever isn't in yet has joining as the one thing to do next. */}
      <Knopf
        leise={!dabei}
        icon="map"
        titel={t('tk.karte_oeffnen', 'Karte öffnen')}
        onPress={() => void karteOeffnen(e.id)}
      />
      <Schrift art="klein" farbe="nebel">
        {t('tk.schon_angemeldet', 'Die Karte öffnet sich über der App — du bist dort schon angemeldet.')}
      </Schrift>
      {dabei && laeuft(e) ? <Livestandort id={e.id} /> : null}
      {voll ? <AmWeg id={e.id} /> : null}
      {dabei && partner && !e.vorbei ? (
        <Knopf
          leise
          klein
          titel={t('tk.einchecken', 'Beim Partner einchecken')}
          onPress={() => gehen({ pathname: '/checkin', params: { erlebnis: e.id } })}
        />
      ) : null}
    </Karte>
  )
}
