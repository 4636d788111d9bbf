/*
 * Lists the member's answers as rows under section headings and reports the key of a pressed row.
 * It holds no state: everything shown is derived from the profile and the choice catalogue on each
 * render.
 */
import { Zeile } from '@/shell/kit/einstellung/Zeile'
import { Abschnitt } from '../Abschnitt'
import type { ProfilAuswahl, ProfilDaten } from '../typen'
import { abschnitte } from './abschnitte'
import { uebersetzt, wertText } from './feldtext'
import { sichtbareFelder } from './feldwert'

interface Props {
  profil: ProfilDaten
  auswahl: ProfilAuswahl
  /** Hears the key of the field that the member wants to change. */
  onOeffnen: (key: string) => void
}

/** The answers of the field catalogue, section by section. */
export function Feldabschnitte({ profil, auswahl, onOeffnen }: Props) {
  const felder = sichtbareFelder(profil).map(uebersetzt)
  // The same flag decides here on the dating section and in sichtbareFelder on its fields, so both
  // come and go together.
  return abschnitte(profil.dating_raum).map(({ key, titel, icon }) => {
    // Filtering keeps the catalogue's order and the same objects, which is why the last row can be
    // found by identity.
    const zeilen = felder.filter(({ abschnitt }) => abschnitt === key)
    return (
      <Abschnitt key={key} titel={titel} icon={icon}>
        {zeilen.map((feld) => (
          <Zeile
            key={feld.key}
            label={feld.label}
            wert={wertText(feld, profil, auswahl)}
            onPress={() => onOeffnen(feld.key)}
            letzte={feld === zeilen.at(-1)}
          />
        ))}
      </Abschnitt>
    )
  })
}
