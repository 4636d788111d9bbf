import { TAG } from '../../bremsen'
import { fristen } from '../../lager/fristen'
import type { Mitglied } from '../../mitglied'
import { inSprache, t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { senden } from '../ausgang'
import { hatNummer } from '../codeAnMich'
import { LANGE_WEG_MS, langeWeg } from '../nummer/mitNummer'

/** So long before the number alone no longer leads into the account. */
const VORHER_MS = 30 * TAG

const zuFragende = fristen<Mitglied>((wer) => {
  const { konto, zuletzt, adresse_erbeten = 0 } = wer
  const fehlt = !konto.email && hatNummer(wer) && !konto.deletion_at && adresse_erbeten <= zuletzt
  return fehlt ? zuletzt + LANGE_WEG_MS - VORHER_MS : undefined
})

/** Whoever has been away for months and has but a number is asked for an address, once each time. */
export function adresseErbitten(zustand: Zustand): void {
  for (const [id, wer] of zuFragende(zustand.mitglieder)) {
    const { konto, nummer: an } = wer
    const mitglied = zustand.mitglieder[id]
    // Later the number may be somebody else's.
    if (!mitglied || langeWeg(wer)) continue
    mitglied.adresse_erbeten = jetzt()
    const text = inSprache(konto.language, () =>
      t(
        'konto.adresse_sms',
        'VELUN: In dein Konto kommst du nur mit dieser Nummer. Hinterlege im Konto eine E-Mail-Adresse, damit es auch mit einer neuen Nummer deines bleibt.',
      ),
    )
    senden(zustand, { an, kanal: 'sms', text })
  }
}
