import { TAG } from '../../bremsen'
import { nurLesen } from '../../lager/beobachten'
import { inSprache, t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { senden } from '../ausgang'
import { hatNummer } from '../codeAnMich'
import { LANGE_WEG_MS, langeWeg } from '../mitNummer'

/** So long before the number alone no longer leads into the account. */
const VORHER_MS = 30 * TAG

/** Whoever has been away for months and has but a number is asked for an address, once each time. */
export function adresseErbitten(zustand: Zustand): void {
  const nun = jetzt()
  for (const wer of Object.values(nurLesen(zustand.mitglieder))) {
    const { id, konto, nummer: an, zuletzt, adresse_erbeten = 0 } = wer
    if (nun - zuletzt < LANGE_WEG_MS - VORHER_MS || adresse_erbeten > zuletzt) continue
    const mitglied = zustand.mitglieder[id]
    // Later the number may be somebody else's.
    if (!mitglied || langeWeg(wer) || konto.email || !hatNummer(wer) || konto.deletion_at) continue
    mitglied.adresse_erbeten = nun
    const text = inSprache(konto.language, () =>
      t(
        'konto.adresse_sms',
        'VELUN: In dein Konto kommst du nur mit dieser Nummer. Hinterlege im Konto eine E-Mail-Adresse, damit es auch mit einer neuen Nummer deines bleibt.',
      ),
    )
    senden(zustand, { an, kanal: 'sms', text })
  }
}
