import { StyleSheet, View } from 'react-native'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Funktion } from '@/shell/typen'
import { FRIST_STUNDEN_MAX, KOSTEN_TEXT_MAX, TAGE_MAX, UNTERKUNFT_MAX } from '../grenzen'
import { NIVEAUS } from '../typen'
import { etiketten, FAMILIE, niveauText } from './etiketten'
import { alsEigenschaften, ohneVerborgenes, type Werkzeuge } from './werkzeuge'
import { Zaehler } from './Zaehler'

interface Props {
  w: Werkzeuge
  setW: (w: Werkzeuge) => void
  an: (funktion: Funktion) => boolean
  /** The chosen topic is protected. */
  geschuetzt: boolean
  /** The people of the room that plans it see it, wherever they live. */
  nurDort: boolean
  plaetze: number
}

/** What a host may add to time and place. */
export function PlanerWerkzeuge({ w, setW, an, nurDort, ...rest }: Props) {
  const setzen = (neu: Partial<Werkzeuge>) => setW({ ...w, ...neu })
  return (
    <>
      {an('erlebnis_umkreis') && !nurDort ? <WerSiehtEs w={w} setzen={setzen} /> : null}
      {an('erlebnis_werkzeuge') ? <Aufruf w={w} setzen={setzen} {...rest} /> : null}
    </>
  )
}

interface TeilProps {
  w: Werkzeuge
  setzen: (neu: Partial<Werkzeuge>) => void
}

const WAEHRUNGEN = ['CHF', 'EUR'] as const

function Aufruf({ w, setzen, geschuetzt, plaetze }: TeilProps & Pick<Props, 'geschuetzt' | 'plaetze'>) {
  const gewaehlt = etiketten(alsEigenschaften(geschuetzt ? ohneVerborgenes(w) : w)).join(' · ')
  return (
    <Faltkarte
      name="mitmachen"
      titel={t('ewz.titel', 'Mitmach-Aufruf')}
      icon="megaphone"
      stand={gewaehlt || t('ewz.titel_unter', 'Niveau, Kosten, Mindestzahl, Warteliste')}
    >
      <Schrift staerke={600}>📶 {t('ewz.niveau', 'Niveau')}</Schrift>
      <Chipwahl
        name={t('ewz.niveau', 'Niveau')}
        werte={[
          ['', t('ewz.niveau_keins', '— keine Angabe —')],
          ...NIVEAUS.map((niveau) => [niveau, niveauText(niveau)] as const),
        ]}
        wert={w.niveau}
        onWahl={(niveau) => setzen({ niveau })}
      />
      {geschuetzt ? null : <Kosten w={w} setzen={setzen} />}
      <Zaehler
        label={`✋ ${t('ewz.mindestens', 'Findet statt ab (Personen, 0 = immer)')}`}
        wert={w.mindestens}
        setzen={(mindestens) => setzen({ mindestens })}
        min={0}
        max={plaetze}
      />
      {w.mindestens > 0 ? (
        <Zaehler
          label={t('ewz.frist', 'Entscheid … Stunden vorher')}
          wert={w.frist}
          setzen={(frist) => setzen({ frist })}
          min={1}
          max={FRIST_STUNDEN_MAX}
        />
      ) : null}
      <SchalterZeile
        label={`⏳ ${t('ewz.warteliste', 'Warteliste, wenn alle Plätze vergeben sind (rückt automatisch nach)')}`}
        wert={w.warteliste}
        setzen={(warteliste) => setzen({ warteliste })}
      />
      {geschuetzt ? null : (
        <>
          <SchalterZeile
            label={`${FAMILIE} ${t('ewz.kinder', 'Kindertauglich — Familien mit Kindern willkommen')}`}
            wert={w.kinder}
            setzen={(kinder) => setzen({ kinder })}
          />
          <SchalterZeile
            label={`🏕 ${t('ewz.mehrtaegig', 'Mehrtägig (Urlaub, Camping, Reise — bis 60 Tage)')}`}
            wert={w.mehrtaegig}
            setzen={(mehrtaegig) => setzen({ mehrtaegig })}
          />
        </>
      )}
      {w.mehrtaegig && !geschuetzt ? (
        <>
          <Zaehler
            label={t('ewz.tage', 'Tage')}
            wert={w.tage}
            setzen={(tage) => setzen({ tage })}
            min={2}
            max={TAGE_MAX}
          />
          <Eingabe
            label={t('ewz.unterkunft', 'Unterkunft')}
            placeholder={t('ewz.unterkunft_platz', 'z. B. Camping Delta, Zelt selbst mitbringen')}
            value={w.unterkunft}
            onChangeText={(unterkunft) => setzen({ unterkunft })}
            maxLength={UNTERKUNFT_MAX}
          />
        </>
      ) : null}
    </Faltkarte>
  )
}

const Kosten = ({ w, setzen }: TeilProps) => (
  <>
    <Schrift staerke={600}>💶 {t('ewz.kosten', 'Kosten teilen pro Person (nur Info)')}</Schrift>
    <View style={stil.reihe}>
      <Eingabe
        aria-label={t('ewz.kosten', 'Kosten teilen pro Person (nur Info)')}
        placeholder="0"
        keyboardType="decimal-pad"
        maxLength={8}
        value={w.kosten}
        onChangeText={(kosten) => setzen({ kosten })}
        style={stil.betrag}
      />
      <Chipwahl
        werte={WAEHRUNGEN.map((waehrung) => [waehrung, waehrung])}
        wert={w.waehrung}
        onWahl={(waehrung) => setzen({ waehrung })}
      />
    </View>
    <Eingabe
      aria-label={t('ewz.kosten_wofuer', 'Wofür')}
      placeholder={t('ewz.kosten_platz', 'z. B. Benzin und Parkplatz')}
      maxLength={KOSTEN_TEXT_MAX}
      value={w.kostenText}
      onChangeText={(kostenText) => setzen({ kostenText })}
    />
    <Schrift art="klein" farbe="nebel">
      {t(
        'ewz.kosten_hinweis',
        'VELUN zieht kein Geld ein — ihr teilt untereinander. In geschützten Räumen gibt es keine Beträge.',
      )}
    </Schrift>
  </>
)

const UMKREISE = [10, 25, 50] as const

function WerSiehtEs({ w, setzen }: TeilProps) {
  const weiten: [Werkzeuge['reichweite'], string][] = [
    ...UMKREISE.map((km): [Werkzeuge['reichweite'], string] => [
      `umkreis:${km}`,
      t('ewz.umkreis_km', 'Umkreis {km} km', { km }),
    ]),
    ['land', t('ewz.land', 'Mein Land')],
    ['international', t('ewz.international', 'Alle im Raum, weltweit')],
  ]
  return (
    <Faltkarte
      name="reichweite"
      titel={t('ewz.reichweite', 'Wer sieht es?')}
      icon="eye"
      stand={weiten.find(([weite]) => weite === w.reichweite)?.[1]}
    >
      <Chipwahl
        name={t('ewz.reichweite', 'Wer sieht es?')}
        werte={weiten}
        wert={w.reichweite}
        onWahl={(reichweite) => setzen({ reichweite })}
      />
      <SchalterZeile
        label={t('ewz.unterraum', 'Auch alle in meiner Region (Unterraum), egal wie weit')}
        wert={w.unterraum}
        setzen={(unterraum) => setzen({ unterraum })}
      />
      <Schrift art="klein" farbe="nebel">
        {t(
          'ewz.umkreis_hinweis',
          'Umkreis um den Treffpunkt. Wer dort wohnt oder gerade auf Reisen ist (nur mit Standort-Freigabe), sieht dein Erlebnis — und bekommt eine leise Meldung in «Benachrichtigungen».',
        )}
      </Schrift>
    </Faltkarte>
  )
}

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: ABSTAND.s },
  betrag: { width: 110 },
})
