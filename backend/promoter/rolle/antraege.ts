import { html } from 'hono/html'
import { senden } from '../../auth/ausgang'
import { finden } from '../../finden'
import { nurLesen } from '../../lager/beobachten'
import { mitteilen } from '../../mitteilungen/mitteilen'
import type { Teil } from '../../Teil'
import { inSprache, t, type Uebersetzt } from '../../texte'
import { getrennt } from '../../trennung'
import { jetzt } from '../../uhr'
import { modul } from '../../umgebung'
import type { Zustand } from '../../zustand'
import { codeVergeben, codeVon } from '../codes'
import type { Promoterrolle } from '../typen'
import { eingereicht, istPromoter } from './stand'

type Stand = Promoterrolle['stand']

interface Entscheid {
  knopf: string
  von: readonly Stand[]
  zu: Stand
  /** What the member hears of it. */
  worte: () => Uebersetzt
}

/** What the team decides about promoters. */
const ENTSCHEIDE: Record<string, Entscheid> = {
  annehmen: {
    knopf: 'Annehmen',
    von: ['beantragt'],
    zu: 'aktiv',
    worte: () =>
      t('push.promoter_ja', 'Willkommen im Team: Du bist Promoter. Dein Code und dein Link sind da.'),
  },
  ablehnen: {
    knopf: 'Ablehnen',
    von: ['beantragt'],
    zu: 'abgelehnt',
    worte: () => t('push.promoter_nein', 'Dein Promoter-Antrag wurde nicht angenommen.'),
  },
  ruhen: {
    knopf: 'Ruhen lassen',
    von: ['aktiv', 'pausiert'],
    zu: 'ruhend',
    worte: () => t('push.promoter_ruht', 'Deine Promoter-Rolle ruht. Dein Link und dein Code zählen weiter.'),
  },
  sperren: {
    knopf: 'Sperren',
    von: ['aktiv', 'pausiert', 'ruhend'],
    zu: 'gesperrt',
    worte: () => t('push.promoter_gesperrt', 'Deine Promoter-Rolle ist gesperrt.'),
  },
  freigeben: {
    knopf: 'Wieder freigeben',
    von: ['ruhend', 'gesperrt'],
    zu: 'aktiv',
    worte: () => t('push.promoter_wieder', 'Deine Promoter-Rolle ist wieder aktiv.'),
  },
  beenden: {
    knopf: 'Vertrag beenden',
    von: ['aktiv', 'pausiert', 'ruhend', 'gesperrt'],
    zu: 'beendet',
    worte: () =>
      t('push.promoter_ende', 'Dein Promoter-Vertrag ist beendet. Was du verdient hast, wird ausbezahlt.'),
  },
}

const moeglich = (zustand: Zustand, wer: string): [string, Entscheid][] => {
  const stand = zustand.promoterrollen[wer]?.stand
  const mitglied = zustand.mitglieder[wer]
  if (!stand || !mitglied || (stand === 'beantragt' && !eingereicht(zustand, mitglied))) return []
  return Object.entries(ENTSCHEIDE).filter(([, { von }]) => von.includes(stand))
}

const routen = modul()

routen.post('/promoter/:wer/:was', (c) => {
  const zustand = c.get('zustand')
  const { wer, was } = c.req.param()
  const { zu, worte } = finden(Object.fromEntries(moeglich(zustand, wer)), was)
  const rolle = finden(zustand.promoterrollen, wer)
  Object.assign(rolle, { stand: zu, seit: jetzt() })
  if (zu === 'aktiv') rolle.promoterSeit ??= jetzt()
  if (!istPromoter(zustand, wer)) getrennt(zustand, 'promoterende', { wer })
  if (zu === 'aktiv' && !codeVon(zustand, 'p', wer)) codeVergeben(zustand, 'p', wer)
  // By mail as well, as the app has promised.
  const { email, language } = finden(zustand.mitglieder, wer).konto
  if (email) senden(zustand, { an: email, kanal: 'email', text: inSprache(language, worte) })
  mitteilen(zustand, wer, { art: 'promoter.rolle', ziel: '/promoterbereich' }, worte)
  return c.redirect('/dev')
})

/** Stands in for the people who read the applications. */
export const antraege: Teil['entwicklung'] = {
  routen,
  zeigen: (c) => {
    const zustand = c.get('zustand')
    return html`<h2>Promoter</h2>
      <table>
        ${Object.entries(nurLesen(zustand.promoterrollen)).map(([wer, { stand }]) => {
          const entscheide = moeglich(zustand, wer)
          return html`<tr><td>${zustand.mitglieder[wer]?.konto.display_name}</td><td>${stand}</td>
            <td>${
              entscheide.length
                ? entscheide.map(
                    ([was, { knopf }]) =>
                      html`<form method="post" action="/dev/promoter/${wer}/${was}"><button>${knopf}</button></form> `,
                  )
                : stand === 'beantragt' && 'Der Antrag wartet auf das Selfie.'
            }</td></tr>`
        })}
      </table>`
  },
}
