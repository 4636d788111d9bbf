import type { Kontakt } from '../../src/friends/typen'
import { Abweisung } from '../Abweisung'
import { offeneAnfragen } from '../chats/anfragen/anfrage'
import { beideWollen, chatZuZweit } from '../chats/chat'
import { selfieFehlt } from '../chats/schreiben/selfieFehlt'
import type { Chat } from '../chats/typen'
import { anwesenheit } from '../chats/verlauf'
import { nurLesen } from '../lager/beobachten'
import { mediumFuer } from '../media/chatmedien/mediumFuer'
import { darfSnap } from '../media/snaps/ziel'
import type { Mitglied } from '../mitglied'
import { meinProfil } from '../profile/meinProfil'
import { wohnort } from '../profile/ort/wohnort'
import { regionsname } from '../profile/regionen'
import { sternzeichen } from '../profile/sternzeichen'
import { t } from '../texte'
import { jetzt } from '../uhr'
import { modul } from '../umgebung'
import type { Zustand } from '../zustand'
import { engeFreunde, freundeSeit, status } from './freundschaft'
import { gemeinsameFreunde, gemeinsameRaeume, gemeinsameZahl, gezeigteFreunde } from './gemeinsames'
import { gemeinter, person, personFuer, zeigtSichNicht } from './person'
import { zueinander } from './zueinander'

export const kontakt = modul()

kontakt.get('/me/kontakt/:id', (c) => {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const wer = gemeinter(c, c.req.param('id'))
  // Who hides may still stand among the people of one's phone book.
  const satz = zeigtSichNicht(zustand, ich.id, wer.id) ? undefined : kontaktFuer(zustand, ich, wer)
  if (!satz) {
    throw new Abweisung(404, t('ko.nicht_da', 'Diese Person ist nicht (mehr) in deinen Kontakten.'))
  }
  return c.json<Kontakt>(satz)
})

/** Nothing for two who have nothing to do with each other. */
function kontaktFuer(zustand: Zustand, ich: Mitglied, wer: Mitglied): Kontakt | undefined {
  const stand = status(zustand, ich.id, wer.id)
  const chat = chatZuZweit(zustand, ich.id, wer.id)
  const raeume = gemeinsameRaeume(zustand, ich.id, wer.id)
  const freunde = gemeinsameFreunde(zustand, ich.id, wer.id)
  const team = wer.teamrolle !== undefined
  const gefragt = offeneAnfragen(zustand, ich).some(({ von, an }) => von === wer.id || an === wer.id)
  // Between strangers a request shows name and picture, until it is accepted.
  const fremd = stand === 'keins' && !chat && !raeume.length && !freunde.length && !team
  if (fremd && !gefragt) return undefined

  const freund = stand === 'freunde'
  const beendet = zueinander(zustand, ich.id, wer.id) === 'beendet'
  const darf = freund || team || (chat !== undefined && !beendet)
  const erst_selfie = darf && chat !== undefined && selfieFehlt(zustand, chat, ich)
  return {
    ...personFuer(zustand, ich.id, wer.id),
    at_name: fremd || beendet || wer.findbar_benutzername === false ? undefined : wer.benutzername,
    verifiziert: !fremd && wer.konto.selfie_verifiziert,
    team,
    darf: {
      chat: darf,
      anruf: darf && !erst_selfie,
      video: darf && !erst_selfie,
      snap: darfSnap(zustand, ich, wer.id),
    },
    erst_selfie,
    freund,
    seit: freundeSeit(zustand, ich.id, wer.id),
    status: stand,
    bff: engeFreunde(zustand, ich.id).includes(wer.id),
    gemeinsame_freunde: gemeinsameZahl(zustand, ich.id, wer.id),
    gemeinsame_freunde_liste: freund
      ? gezeigteFreunde(zustand, ich.id, wer.id).map((id) => person(zustand, id))
      : [],
    gemeinsame_raeume: raeume,
    ...(darf && regung(zustand, ich, wer)),
    ...(freund && geburt(zustand, wer)),
    ...(chat?.art === 'match' && !beendet && angaben(zustand, wer)),
    ...(chat && imChat(zustand, chat, ich)),
  }
}

/** Whether they are there, and how they feel. */
const regung = (zustand: Zustand, ich: Mitglied, wer: Mitglied): Pick<Kontakt, 'online' | 'befinden'> => ({
  online: beideWollen(zustand, { leute: [ich.id, wer.id] }, 'online_zeigen')
    ? anwesenheit(zustand, wer)
    : undefined,
  befinden: zustand.chats.befinden[wer.id],
})

/** What friends see of the day of birth, never the year. */
function geburt(
  zustand: Zustand,
  { id, geburtsdatum }: Mitglied,
): Pick<Kontakt, 'geburtstag' | 'sternzeichen'> {
  const { geburtstag_freunden, zodiac_visible } = meinProfil(zustand, id).angaben
  return {
    geburtstag: geburtstag_freunden && geburtsdatum ? geburtsdatum.slice(5, 10) : undefined,
    sternzeichen: zodiac_visible ? sternzeichen(geburtsdatum) : undefined,
  }
}

/** These belong to the profile for love and partnership: friends are promised not to see it. */
function angaben(zustand: Zustand, { id }: Mitglied): Pick<Kontakt, 'bio' | 'ort'> {
  const ort = wohnort(zustand, id)
  return { bio: meinProfil(zustand, id).angaben.bio ?? undefined, ort: ort && regionsname(ort) }
}

const VORSCHAU = 4
const LINK = /https?:\/\/\S/i

function imChat(
  zustand: Zustand,
  chat: Chat,
  { id }: Mitglied,
): Pick<Kontakt, 'chat_id' | 'medien' | 'schluessel' | 'stumm' | 'favorit'> {
  const { stummBis = 0, favorit = false, gesperrt } = chat.je[id] ?? {}
  const nachrichten = nurLesen(chat).nachrichten.filter(({ entferntVon }) => !entferntVon[id])
  const links = nachrichten.filter(({ text }) => LINK.test(text))
  const medien = nachrichten
    .flatMap(({ medium }) => (medium ? mediumFuer(zustand, id, medium.id) : []))
    .filter(({ sichtbar, einmal, snap }) => sichtbar && !einmal && !snap)
  // Whoever looks at a person must not come upon what the chat blurs.
  const vorschau = medien.filter(({ unscharf, art }) => !unscharf && art !== 'sprache')
  return {
    chat_id: chat.id,
    // What a locked chat holds shows behind its lock alone.
    medien: gesperrt
      ? undefined
      : {
          anzahl: medien.length,
          links: links.length,
          vorschau: vorschau.slice(-VORSCHAU).map((medium) => medium.id),
        },
    schluessel: `d:${chat.id}`,
    stumm: stummBis > jetzt(),
    favorit,
  }
}
