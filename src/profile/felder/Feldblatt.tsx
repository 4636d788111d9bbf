/*
 * Picks the sheet that fits a field's type: a number sheet for 'zahl', otherwise a choice sheet
 * for one or several values. The current value is read from the profile, and a new one goes to the
 * caller, who has to store it.
 */
import { AuswahlBlatt } from '@/shell/kit/blatt/AuswahlBlatt'
import type { Wahlwert } from '@/shell/kit/blatt/auswahl'
import { ZahlBlatt } from '@/shell/kit/blatt/ZahlBlatt'
import { t } from '@/shell/texte'
import type { ProfilAuswahl, ProfilDaten } from '../typen'
import type { ProfilFeld } from './felder'
import { optionen, uebersetzt } from './feldtext'
import { type Feldwert, wertVon } from './feldwert'

interface Props {
  feld: ProfilFeld
  profil: ProfilDaten
  /**
   * While it is missing, fields fed from a list offer nothing; those with choices of their own
   * still work.
   */
  auswahl?: ProfilAuswahl
  offen: boolean
  onChange: (wert: Feldwert) => void
  onClose: () => void
}

/** The sheet in which a field of the catalogue gets its value. */
export function Feldblatt({ feld, profil, auswahl, offen, onChange, onClose }: Props) {
  const { label: titel, typ, min = 0, max = 0, einheit, suche } = uebersetzt(feld)
  const wert = wertVon(feld, profil)

  if (typ === 'zahl') {
    // An unset number arrives as null and stays null, not 0.
    const zahl = typeof wert === 'number' ? wert : null
    return <ZahlBlatt {...{ offen, titel, min, max, einheit, onChange, onClose }} wert={zahl} />
  }
  // The untranslated field is enough here, since optionen translates the choices itself.
  const blatt = {
    ...{ offen, titel, suche, onChange, onClose },
    optionen: optionen(feld, auswahl, profil),
    wert: wert as Wahlwert,
    leer: feld.key === 'top_interests' ? t('f.top_leer', 'Wähle zuerst deine Interessen.') : undefined,
  }
  return typ === 'einzel' ? <AuswahlBlatt {...blatt} /> : <AuswahlBlatt {...blatt} mehrfach max={feld.max} />
}
