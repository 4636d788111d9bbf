import { modul } from '../umgebung'
import { angaben } from './angaben'
import { auswahl } from './auswahl'
import { einwilligungen } from './einwilligungen'
import { firmenlogo } from './firmenlogo'
import { fotos } from './fotos'
import { fotosAnderer } from './fotosAnderer'
import { tiefer } from './tiefer'
import { verifikation } from './verifikation'

/** A member's profile: what it says, its photos, and what the member has agreed to. */
export const profile = modul()

for (const teil of [
  angaben,
  auswahl,
  einwilligungen,
  firmenlogo,
  fotos,
  fotosAnderer,
  tiefer,
  verifikation,
]) {
  profile.route('/', teil)
}
