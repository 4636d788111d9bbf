import { Personen } from '@/partner/slot/Personen'
import { PERSONEN_MAX, TITEL_MAX, TREFFPUNKT_MAX } from '@/shell/grenzen'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Tageswahl } from '@/shell/kit/feld/Tageswahl'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { planZeit } from '@/shell/schreibweise/startzeit'
import { t } from '@/shell/texte'
import { amTag, istVorbei, type Planentwurf, startVon } from './entwurf'
import type { Entwurfkarte } from './typen'

interface Props {
  karte: Entwurfkarte
  entwurf: Planentwurf
  aendern: (neu: Planentwurf) => void
}

/** What is to take place, for the member to change. */
export function Erlebnisplan({ karte, entwurf, aendern }: Props) {
  const { titel, tag, zeit, slot_id, personen, freunde, weg, treffpunkt, oeffentlich } = entwurf
  const start = startVon(entwurf)
  const setzen = (neu: Partial<Planentwurf>) => aendern({ ...entwurf, ...neu })
  return (
    <Karte titel={t('planer.k_entwurf', 'Dein Erlebnis')} icon="calendar">
      <Eingabe
        label={t('planer.f_titel', 'Titel')}
        value={titel}
        onChangeText={(neu) => setzen({ titel: neu })}
        maxLength={TITEL_MAX}
      />
      <Schrift art="neben" staerke={600}>
        {[t('planer.f_zeit', 'Wann'), start && planZeit(start)].filter(Boolean).join(': ')}
      </Schrift>
      {slot_id ? null : (
        <>
          <Tageswahl tag={tag} onWahl={(neu) => aendern(amTag(entwurf, neu))} />
          <Eingabe
            aria-label={t('planer.f_uhr', 'Uhrzeit')}
            placeholder="12:00"
            value={zeit}
            onChangeText={(neu) => setzen({ zeit: neu })}
            maxLength={5}
            keyboardType="numbers-and-punctuation"
          />
        </>
      )}
      <Platz>
        {istVorbei(entwurf) ? (
          <Schrift art="neben" farbe="warnText">
            {t('planer.vorbei', 'Diese Zeit ist schon vorbei.')}
          </Schrift>
        ) : null}
      </Platz>
      <Personen
        label={t('planer.f_personen', 'Personen')}
        wert={personen}
        min={freunde.length + 1}
        max={PERSONEN_MAX}
        setzen={(neu) => setzen({ personen: neu })}
      />
      {karte.raum_text ? (
        <Schrift art="neben" farbe="nebel">
          {t('planer.im_raum', 'Raum: {raum}', { raum: karte.raum_text })}
        </Schrift>
      ) : null}
      {karte.hinweise?.map((hinweis) => (
        <Schrift key={hinweis} art="neben" farbe="warnText">
          {hinweis}
        </Schrift>
      ))}
      {weg === 'ohne' ? (
        <>
          <Eingabe
            label={t('planer.f_treffpunkt', 'Treffpunkt (öffentlicher Ort)')}
            value={treffpunkt}
            onChangeText={(neu) => setzen({ treffpunkt: neu })}
            maxLength={TREFFPUNKT_MAX}
          />
          <SchalterZeile
            label={t('planer.oeffentlich', 'Der Treffpunkt ist ein öffentlicher Ort')}
            wert={oeffentlich}
            setzen={(neu) => setzen({ oeffentlich: neu })}
          />
        </>
      ) : null}
    </Karte>
  )
}
