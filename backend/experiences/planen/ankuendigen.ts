import { senden } from '../../auth/ausgang'
import { TAG } from '../../bremsen'
import { kategorien } from '../../mitteilungen/einstellungen'
import { unterDieGlocke } from '../../mitteilungen/glocke'
import { mitteilen } from '../../mitteilungen/mitteilen'
import { ohneLinks } from '../../mitteilungen/ohneLinks'
import { leuteIn } from '../../rooms/angekreuzt'
import { wahlVon } from '../../rooms/wahl'
import { inSprache, t } from '../../texte'
import { jetzt } from '../../uhr'
import type { Zustand } from '../../zustand'
import { inDerNaehe } from '../reichweite'
import { findet, geschuetzt } from '../sichtbar'

/** Tells those who may want to come: of members' plans quietly and once a day, of offers only who has asked for that. */
export function ankuendigen(zustand: Zustand, id: string): void {
  const eines = zustand.experiences.erlebnisse[id]
  if (!eines || geschuetzt(eines)) return
  const { raum, gastgeber, betrieb, titel } = eines
  const { gemeldet } = zustand.experiences
  for (const wer of leuteIn(zustand, [raum])) {
    const { angebote, ohneMeldung } = wahlVon(zustand, wer)
    if (wer === gastgeber || !findet(zustand, wer, eines)) continue
    if (betrieb) {
      if (!angebote) continue
      angebotPerMail(zustand, wer, titel)
      mitteilen(zustand, wer, { art: 'erlebnis.angebot', erlebnis_id: id }, () =>
        t('push.angebot', 'Neues Angebot in deiner Nähe: {titel}', { titel }),
      )
    } else if (
      !ohneMeldung.includes(raum) &&
      inDerNaehe(zustand, wer, eines) &&
      jetzt() - (gemeldet[wer]?.wann ?? 0) >= TAG
    ) {
      gemeldet[wer] = { wann: jetzt() }
      const text = inSprache(zustand.mitglieder[wer]?.konto.language, () =>
        t('push.geplant', 'In deiner Nähe plant jemand etwas: {titel}', { titel }),
      )
      // With the host's account it goes too.
      unterDieGlocke(zustand, { an: wer, wer: gastgeber, text }, { art: 'erlebnis.neu', erlebnis_id: id })
    }
  }
}

/** The switch for offers promises a mail too. */
function angebotPerMail(zustand: Zustand, wer: string, titel: string): void {
  const { email, language } = zustand.mitglieder[wer]?.konto ?? {}
  if (!email || !kategorien(zustand, wer).erlebnis) return
  const text = inSprache(language, () =>
    t(
      'mail.angebot',
      'Neues Angebot in deiner Nähe: {titel}. Du findest es in VELUN unter «Räume». Dort schaltest du diese Mails auch ab.',
      { titel: ohneLinks(titel, 120) },
    ),
  )
  senden(zustand, { an: email, kanal: 'email', text })
}
