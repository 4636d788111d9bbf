import type { EinrichtungStand } from '../../src/pimo/typen'
import { FRAGEBOGEN_FERTIG } from '../../src/profile/fragebogen'
import type { Mitglied } from '../mitglied'
import { naechsteFrage } from '../profile/fragebogen'
import { meinProfil } from '../profile/meinProfil'
import { istFirma, istPromoter, kannBeantragen, rolleVon } from '../promoter/rolle/stand'
import { t } from '../texte'
import { modul } from '../umgebung'
import type { Zustand } from '../zustand'

/** How far a member's account is set up, and what comes next. */
export const einrichtung = modul()

einrichtung.get('/me/einrichtung', (c) => c.json(einrichtungVon(c.get('zustand'), c.get('ich'))))

export function einrichtungVon(zustand: Zustand, { id, konto }: Mitglied): EinrichtungStand {
  const { fotos, standort } = meinProfil(zustand, id)
  const gesicht = [
    { schritt: 'geburt', titel: t('af.s_geburt', 'Dein Geburtsdatum'), erledigt: !konto.geburt_offen },
    {
      schritt: 'foto',
      titel: t('app.s_foto', 'Dein Profilbild'),
      // Who only recommends the app shows it to nobody, and need not wait for its review.
      erledigt: fotos.some(
        ({ status }) => status === 'approved' || (konto.nur_promoter && status === 'review'),
      ),
      wartet: fotos.some(({ status }) => status === 'review'),
    },
    {
      schritt: 'selfie',
      titel: t('profil.verifikation', 'Foto-Verifikation'),
      erledigt: konto.selfie_verifiziert,
    },
  ]
  const schritte = [
    // Who came by phone has no address to confirm.
    ...(konto.email
      ? [{ schritt: 'email', titel: t('app.email_bestaetigen', 'E-Mail bestätigen'), erledigt: true }]
      : []),
    ...(istFirma(zustand, id) ? [] : gesicht),
    ...(konto.nur_promoter
      ? promoterschritte(zustand, id)
      : [
          {
            schritt: 'suche',
            titel: t('app.s_einrichtung', 'Die Grundlagen'),
            erledigt: naechsteFrage(zustand, id) === FRAGEBOGEN_FERTIG,
          },
          { schritt: 'standort', titel: t('s.standort', 'Standort'), erledigt: standort?.wo !== undefined },
        ]),
  ]
  const faellig = schritte.findIndex(({ erledigt }) => !erledigt)
  const fertig = faellig < 0
  return {
    schritte,
    jetzt: schritte[faellig]?.schritt ?? '',
    nr: fertig ? schritte.length : faellig + 1,
    von: schritte.length,
    fertig,
  }
}

/** Who only recommends the app looks for nobody. */
function promoterschritte(zustand: Zustand, id: string): EinrichtungStand['schritte'] {
  const rolle = rolleVon(zustand, id)
  return [
    {
      schritt: 'antrag',
      titel: t('app.s_promoter', 'Dein Promoter-Antrag'),
      erledigt: !kannBeantragen(zustand, id),
    },
    // The page for them opens with the approval.
    ...(istPromoter(zustand, id)
      ? [
          {
            schritt: 'auszahlung',
            titel: t('es.iban', 'Adresse & IBAN'),
            erledigt: rolle?.auszahlung !== undefined,
          },
        ]
      : []),
  ]
}
