import { laeuftNoch } from '../../src/promoter/einstieg/laeuftNoch'
import type { EinstiegStand, Einstiegsschritt, Nutzung, PromoterBlattStand } from '../../src/promoter/typen'
import { Abweisung } from '../Abweisung'
import { TAG } from '../bremsen'
import { blockiert } from '../chats/chat'
import { nurLesen } from '../lager/beobachten'
import { text } from '../lesen'
import type { Mitglied } from '../mitglied'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { koerper, modul, type Ruf } from '../umgebung'
import type { Zustand } from '../zustand'
import { kamUeberEinander } from './kamUeber'
import { promotercode } from './promoterlinks'
import { beantragen, eingereicht, istPromoter, rolleVon } from './rolle/stand'
import type { Einstieg } from './typen'

/** So long after the welcome nobody is new any more. */
const NEU_MS = 30 * TAG
const SPAETER_MS = 3 * TAG

const WAHLEN: Nutzung[] = ['gratis', 'beides', 'kunde', 'promoter']
const AKTIONEN = ['erledigt', 'spaeter', 'wieder']
/** What only the member knows; the others show in the account, and nobody can declare them done. */
const GESAGT = ['kontakte', 'link']
const GEZEIGT = ['konto', 'promoter']

/** What a new member wants the app for, and the first steps to it. */
export const einstieg = modul()

einstieg.get('/me/einstieg', (c) => c.json(stand(c)))

einstieg.post('/me/einstieg/gesehen', (c) => {
  const eintrag = meiner(c)
  if (eintrag) eintrag.gesehen ??= jetzt()
  return c.json({ ok: true })
})

einstieg.post('/me/einstieg/wahl', async (c) => {
  const { wahl } = await koerper<{ wahl: string }>(c)
  const gewaehlt = WAHLEN.find((eine) => eine === wahl)
  if (!gewaehlt && wahl !== 'spaeter') {
    throw new Abweisung(400, t('abw.auswahl', 'Diese Auswahl gibt es nicht.'))
  }
  const eintrag = meiner(c)
  if (eintrag && gewaehlt) {
    eintrag.wahl = gewaehlt
    if (gewaehlt === 'beides' || gewaehlt === 'promoter') beantragen(c.get('zustand'), c.get('ich').id)
  } else if (eintrag) eintrag.wieder = jetzt() + SPAETER_MS
  return c.json(stand(c))
})

einstieg.post('/me/einstieg/schritt', async (c) => {
  const { schritt, aktion } = await koerper<{ schritt: string; aktion: string }>(c)
  const name = text(schritt)
  const erlaubt = GESAGT.includes(name) || (GEZEIGT.includes(name) && aktion !== 'erledigt')
  if (!erlaubt || !AKTIONEN.includes(text(aktion))) {
    throw new Abweisung(400, t('abw.schritt', 'Diesen Schritt gibt es nicht.'))
  }
  const schritte = meiner(c)?.schritte
  if (schritte && aktion === 'wieder') {
    if (schritte[name] === 'spaeter') delete schritte[name]
  } else if (schritte && schritte[name] !== 'erledigt') {
    schritte[name] = aktion === 'erledigt' ? 'erledigt' : 'spaeter'
  }
  const neu = stand(c)
  if (aktion !== 'wieder') {
    // Whoever took a later step first has left the one before, and is not led back to it.
    const danach = neu.schritte.slice(neu.schritte.findIndex(({ schritt }) => schritt === name) + 1)
    neu.naechster = danach.find(offen)
  }
  return c.json(neu)
})

const offen = ({ erledigt, spaeter }: Einstiegsschritt) => !erledigt && !spaeter

const meiner = (c: Ruf): Einstieg | undefined => c.get('zustand').promoter.einstiege[c.get('ich').id]

const stand = (c: Ruf): EinstiegStand => ({
  ...einstiegVon(c.get('zustand'), c.get('ich')),
  promoter_blatt: promoterBlatt(c),
})

function promoterBlatt(c: Ruf): PromoterBlattStand | undefined {
  const [zustand, ich] = [c.get('zustand'), c.get('ich')]
  const rolle = rolleVon(zustand, ich.id)
  if (!rolle) return undefined
  const meiner = promotercode(c)
  return {
    selfie: ich.konto.selfie_verifiziert,
    auszahlung: rolle.auszahlung !== undefined,
    auszahlung_ziel: istPromoter(zustand, ich.id),
    stand: eingereicht(zustand, ich) ? 'offen' : rolle.stand,
    ...(meiner && { code: meiner.code, qr: meiner.qr.kunde, link: meiner.links.kunde }),
  }
}

/** Whether the inbox has something to show of it. */
export function einstiegOffen(zustand: Zustand, ich: Mitglied): boolean {
  return laeuftNoch(einstiegVon(zustand, ich))
}

function einstiegVon(zustand: Zustand, ich: Mitglied): EinstiegStand {
  const eintrag = nurLesen(zustand.promoter.einstiege)[ich.id]
  const { nur_chat, nur_promoter } = ich.konto
  const { wahl, wieder = 0, gesehen = jetzt() } = eintrag ?? {}
  const aktiv = eintrag !== undefined && !nur_promoter && jetzt() < gesehen + NEU_MS

  const schritt = (name: string, titel: string, getan = false): Einstiegsschritt => {
    const gesagt = eintrag?.schritte[name]
    const erledigt = getan || gesagt === 'erledigt'
    return { schritt: name, titel, erledigt, spaeter: !erledigt && gesagt === 'spaeter', optional: false }
  }
  const rolle = wahl === 'beides' || wahl === 'promoter' ? rolleVon(zustand, ich.id) : undefined
  const promoter = istPromoter(zustand, ich.id)
  const schritte = [
    ...(wahl === 'kunde' || wahl === 'beides'
      ? [schritt('konto', t('es.s_konto', 'Dein volles Konto'), !nur_chat)]
      : []),
    schritt('kontakte', t('es.s_kontakte', 'Wer ist schon da?')),
    ...(rolle
      ? [
          schritt(
            'promoter',
            t('es.s_promoter', 'Promoter werden'),
            // Nothing is paid without an address and an account.
            ich.konto.selfie_verifiziert && (!promoter || rolle.auszahlung !== undefined),
          ),
        ]
      : []),
    // There is none before the team has said yes.
    ...(rolle && promoter ? [schritt('link', t('es.s_link', 'Deinen Link teilen'))] : []),
  ]
  return {
    aktiv,
    popup: aktiv && !wahl && wieder <= jetzt(),
    einlader: einladerName(zustand, ich),
    wahlen: WAHLEN,
    wahl,
    fertig: schritte.every(({ erledigt }) => erledigt),
    // Once the member has been there, their thread with Pimo is no welcome any more.
    pimo: !nur_chat && !zustand.pimo.faeden[ich.id],
    schritte,
    naechster: schritte.find(offen),
  }
}

function einladerName(zustand: Zustand, ich: Mitglied): string | undefined {
  const wer = ich.einlader && zustand.mitglieder[ich.einlader.mitglied]
  const verbunden = wer && kamUeberEinander(ich, wer) && !blockiert(zustand, ich.id, wer.id)
  return verbunden ? wer.konto.display_name : undefined
}
