/*
 * Shows the settings page for theme, accent, chat background, bubbles and type size. All but the
 * theme belong to one record: `useDaten` loads it, `useAendern` gives the copy to show, and
 * `setzen` or the photo functions change it. The theme is read from `ThemaCtx` and set there, so
 * it takes no part in that path or in its error message. The preview draws `wirksam`, which comes
 * with the record and is not worked out here.
 */
import { use, useState } from 'react'
import { StyleSheet } from 'react-native'
import { darstellungHolen, darstellungSetzen, type Darstellung as Stand } from '@/shell/aussehen/darstellung'
import { fotoHoch, fotoWeg } from '@/shell/aussehen/hintergrundfoto'
import { ThemaCtx } from '@/shell/aussehen/ThemaCtx'
import { useAendern } from '@/shell/daten/useAendern'
import { useDaten } from '@/shell/daten/useDaten'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { t } from '@/shell/texte'
import { DUNKEL, type Thema } from '@/shell/thema'
import type { DarstellungAenderung } from '@/shell/typen'
import { FarbWahl } from './FarbWahl'
import { farbName } from './farbName'
import { HintergrundWahl } from './HintergrundWahl'
import { Vorschau } from './Vorschau'

/**
 * Milliseconds between two loads while a photo is being checked.
 */
const PRUEFUNG_MS = 5000

/**
 * Goes through `setzen` as one change, so the four fields are reset together. The theme is not
 * among them and stays as it is.
 */
const STANDARD: DarstellungAenderung = { akzent: '', blase: '', hintergrund: '', schrift: '' }

/** How the member sees the app, on all their devices. */
export function Darstellung() {
  // Renamed because this component has a `setzen` of its own, which saves to the record.
  const { thema, setzen: themaSetzen } = use(ThemaCtx)
  const satz = useDaten<Stand>('/me/darstellung', {
    laden: darstellungHolen,
    // Asks again every five seconds only while the check is at `review`. Any other state gives
    // undefined, as does the time before the first load, when `stand` may be missing.
    alle: (stand) => (stand?.pruefung === 'review' ? PRUEFUNG_MS : undefined),
  })
  const [fehler, melden] = useState('')
  const { stand, aendern } = useAendern(satz, melden)

  // Takes just the fields that change: `setzen({ blase: 'x' })` sends `blase` alone. The second
  // function works out what to show meanwhile; its inner spread keeps the other choices, which lie
  // one level down in `einstellung`, and a flat spread would put `blase` beside them, where no
  // picker looks.
  const setzen = (neu: DarstellungAenderung) =>
    void aendern(
      () => darstellungSetzen(neu),
      (bisher) => ({ ...bisher, einstellung: { ...bisher.einstellung, ...neu } }),
    )

  // The page gets loading and error state from `satz` but its data from `stand`, so a change shows
  // without a new load. Two fallbacks cover values not set: the type size marks `normal`, and an
  // accent without an id is named `koralle`. The accent picker also gets a fixed `standardFarbe`,
  // as the current accent would otherwise colour the default option.
  return (
    <Seite
      titel={t('ce.d_titel', 'Darstellung')}
      zurueck="/konto"
      fehler={fehler}
      daten={{ ...satz, daten: stand }}
      umrisse="karten"
    >
      {({ einstellung, optionen, wirksam, pruefung, hinweis }) => (
        <>
          <Schrift farbe="nebel">
            {t(
              'ds.lead',
              'Nur für dich, auf allen deinen Geräten. Die Schrift wird automatisch hell oder dunkel, damit sie lesbar bleibt.',
            )}
          </Schrift>
          <Karte titel={t('ds.modus', 'Hell oder dunkel')} icon="contrast">
            <Auswahl
              optionen={optionen.modi}
              namen={{
                system: t('app.wie_handy', 'Wie das Handy'),
                hell: t('app.hell', 'Hell'),
                dunkel: t('app.dunkel', 'Dunkel'),
              }}
              wert={thema}
              onWahl={(id) => themaSetzen(id as Thema)}
            />
          </Karte>
          <Karte titel={t('ds.akzent', 'Akzentfarbe')} icon="color-palette-outline">
            <FarbWahl
              ohneTitel
              name={t('ds.akzent', 'Akzentfarbe')}
              optionen={optionen.akzente}
              wert={einstellung.akzent}
              mitHex={false}
              standardFarbe={DUNKEL.korall}
              nameFuer={(id) => farbName(id || 'koralle')}
              onWahl={(akzent) => setzen({ akzent })}
            />
          </Karte>
          <Vorschau wirksam={wirksam} />
          <Karte titel={t('ds.hg_titel', 'Chat-Hintergrund')} icon="image-outline">
            <HintergrundWahl
              ohneTitel
              optionen={optionen.hintergruende}
              wert={einstellung.hintergrund}
              onWahl={(hintergrund) => setzen({ hintergrund })}
              foto={{ bild: einstellung.bild, pruefung, hinweis }}
              onFoto={(bild) => aendern(() => fotoHoch(bild))}
              onFotoWeg={() => void aendern(fotoWeg)}
              melden={melden}
            />
          </Karte>
          <Karte titel={t('ds.blase_titel', 'Meine Sprechblasen')} icon="chatbubble-outline">
            <FarbWahl
              name={t('cd.farbe', 'Farbe meiner Nachrichten')}
              optionen={optionen.farben}
              wert={einstellung.blase}
              onWahl={(blase) => setzen({ blase })}
            />
          </Karte>
          <Karte titel={t('ds.schrift', 'Schriftgrösse im Chat')} icon="text-outline">
            <Auswahl
              optionen={optionen.schriften.map(({ id }) => id)}
              namen={{
                klein: t('ds.s_klein', 'Klein'),
                normal: t('ds.s_normal', 'Normal'),
                gross: t('ds.s_gross', 'Gross'),
                sehr_gross: t('ds.s_sehr_gross', 'Sehr gross'),
              }}
              wert={einstellung.schrift || 'normal'}
              onWahl={(schrift) => setzen({ schrift })}
            />
          </Karte>
          <Knopf
            klein
            leise
            titel={t('ds.zuruecksetzen', 'Alles auf VELUN-Standard')}
            onPress={() => setzen(STANDARD)}
            style={stil.zurueck}
          />
        </>
      )}
    </Seite>
  )
}

/**
 * `optionen` sets which chips appear and in what order; `namen` only labels them, and its further
 * entries are ignored.
 */
interface AuswahlProps {
  optionen: readonly string[]
  namen: Record<string, string>
  wert: string
  onWahl: (id: string) => void
}

/**
 * An id without a label shows itself, so an unknown option can still be chosen: `['hell', 'x']`
 * becomes the pairs hell with its label and x with x.
 */
const Auswahl = ({ optionen, namen, wert, onWahl }: AuswahlProps) => (
  <Chipwahl werte={optionen.map((id) => [id, namen[id] ?? id])} wert={wert} onWahl={onWahl} />
)

/**
 * Keeps the reset button at its own width in the middle.
 */
const stil = StyleSheet.create({
  zurueck: { alignSelf: 'center' },
})
