import { modul } from '../umgebung'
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
import { tiefer } from './tiefer'
import { verifikation } from './verifikation'

/** A member's profile: what it says, its photos, and what the member has agreed to. */
export const profile = modul()

for (const teil of [
  angaben,
  auswahl,
  benutzername,
  einwilligungen,
  firmenlogo,
  fotos,
  fotosAnderer,
  geschlecht,
  ichInfo,
  sichtbarkeit,
  tiefer,
  verifikation,
]) {
  profile.route('/', teil)
}
