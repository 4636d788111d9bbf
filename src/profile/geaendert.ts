import { gruppenListe } from './felder/feldwert'
import { FRAGEBOGEN_FERTIG, FRAGEN_ZUR_LIEBE } from './fragebogen'
import type { Gruppen, ProfilAenderung, ProfilAngaben, TieferAntwort } from './typen'

/** The profile after a change. The back end stores by this rule, and the app shows by it at once. */
export function geaendert<P extends ProfilAngaben>(profil: P, { tiefer, ...felder }: ProfilAenderung): P {
  const neu: P = { ...profil, ...felder }
  // Whoever looks through the questionnaire again has still finished it, or its first part.
  const geschafft = [FRAGEBOGEN_FERTIG, FRAGEN_ZUR_LIEBE].find(
    (ende) => (profil.onboarding_step ?? 0) >= ende,
  )
  if (geschafft) neu.onboarding_step = Math.max(geschafft, neu.onboarding_step ?? 0)
  if (tiefer) neu.tiefer = mitAntworten(profil.tiefer, tiefer)
  if (felder.seeking !== undefined) neu.seeking = eingeschraenkt(felder.seeking)
  if (felder.nur_mit !== undefined) neu.nur_mit = eingeschraenkt(felder.nur_mit)
  if (neu.top_interests) neu.top_interests = neu.top_interests.filter((eine) => neu.interests?.includes(eine))
  return neu
}

/** Nobody wants to meet nobody: without a group, as with all of them, the member has made no choice. */
const eingeschraenkt = (gruppen: Gruppen): Gruppen =>
  gruppen?.length && gruppenListe(gruppen).length < 3 ? gruppen : null

function mitAntworten(
  bisher: ProfilAngaben['tiefer'] = {},
  neue: Record<string, TieferAntwort | null>,
): Record<string, TieferAntwort> {
  const antworten = { ...bisher }
  for (const [frage, antwort] of Object.entries(neue)) {
    if (antwort) antworten[frage] = { ...antworten[frage], ...antwort }
    else delete antworten[frage]
  }
  return antworten
}
