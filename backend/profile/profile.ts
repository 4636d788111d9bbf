import { modul } from '../umgebung'
import { abzeichen } from './abzeichen/abzeichen'
import { angaben } from './angaben'
import { auswahl } from './auswahl'
import { firmenlogo } from './firmenlogo'
import { fotos } from './fotos'
import { fotosAnderer } from './fotosAnderer'
import { benutzername } from './konto/benutzername'
import { einwilligungen } from './konto/einwilligungen'
import { geschlecht } from './konto/geschlecht'
import { ichInfo } from './konto/ichInfo'
import { sichtbarkeit } from './konto/sichtbarkeit'
import { orte } from './ort/orte'
import { reise } from './ort/reise'
import { standort } from './ort/standort'
import { tiefer } from './tiefer'
import { bio } from './worte/bio'

/** A member's profile: what it says, its photos, and what the member has agreed to. */
export const profile = modul()

for (const teil of [
  abzeichen,
  angaben,
  auswahl,
  benutzername,
  bio,
  einwilligungen,
  firmenlogo,
  fotos,
  fotosAnderer,
  geschlecht,
  ichInfo,
  orte,
  reise,
  sichtbarkeit,
  standort,
  tiefer,
]) {
  profile.route('/', teil)
}
