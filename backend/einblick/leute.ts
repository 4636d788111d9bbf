/*
 * Builds a small world around Lea for a probe: people, friendships, chats, plans, films and calls,
 * some written straight into the state, some sent through the routes as a member. What is to be
 * traced as hers is named by leas, which notes the label and marks it with 1 or 2, so that a
 * search through an answer can tell what it is and from when. People and chats come first, because
 * the later steps name them by id. The result carries the probe and a way to let her speak once
 * more.
 */
import { sichtbarkeitSetzen } from '../chats/deckname'
import { schreiben, senden } from '../chats/nachricht'
import type { Chat } from '../chats/typen'
import { LEER } from '../experiences/leer'
import type { Ereignis } from '../experiences/typen'
import { neueId } from '../kennung'
import { probe } from '../probe'
import { ankreuzen } from '../rooms/angekreuzt'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { wartendes } from './wartendes'
import { bald, KIM, leas, ort, TOM, vorhin } from './worte'

/**
 * Makes calls as one member, and follows whatever probe answers with.
 */
type Wer = ReturnType<ReturnType<typeof probe>['als']>

/** Pictures and a document that Lea has sent to a chat. */
function dateienIn(zustand: Zustand, chat: Chat, wo: string): void {
  const von = { von: 'lea', chat: chat.id, at: vorhin() }
  for (const was of ['foto', 'einmal']) {
    const id = neueId()
    // The id is made before the message and the record after it, as each names the other: the
    // message carries the medium's id, the record the message's.
    const nachricht = schreiben(zustand, chat, 'lea', { medium: { id, art: 'foto', geprueftAm: 0 } }).id
    // A label needs lower-case letters and at most one underscore, or gefundenIn overlooks it:
    // direkt_foto becomes leas_direkt_foto_1, which fits its pattern.
    const datei = leas(`${wo}_${was}`)
    zustand.media.medien[id] = {
      ...{ id, art: 'foto', nachricht, einmal: was === 'einmal', dateien: { ganz: datei, unscharf: datei } },
      ...{ ...von, width: 9, height: 9, befund: {}, gesehen: {}, aufgedeckt: {} },
    }
  }
  const dokument = { name: 'Plan', endung: 'pdf', groesse: 9 } as const
  const id = neueId()
  // The file's name stands in this record alone; the message gets the id, name, ending and size.
  zustand.media.dokumente[id] = { ...von, ...dokument, datei: leas(`${wo}_dokument`) }
  schreiben(zustand, chat, 'lea', { beilage: { art: 'dokument', id, ...dokument } })
}

/** What the room of Lea, Noah and Mia plans, and where Kim takes part with them. */
function unternehmungen(zustand: Zustand): void {
  // From now, seit is a minute ago, start an hour ahead and ende two hours ahead.
  const [seit, start, ende] = [vorhin(), bald(), bald() + 3_600_000]
  zustand.planen.anlaesse.ausflug = {
    ...{ chat: 'k_88', von: 'lea', titel: leas('raum_anlass'), text: '', seit, frist: start },
    ...{ mindestens: 0, plaetze: 5, termine: [start, ende], orte: [{ name: 'See' }], stimmen: {} },
  }
  const frage = { frage: leas('raum_umfrage'), antworten: ['Ja', 'Nein'], endet: ende, stimmen: {} }
  zustand.planen.umfragen.wohin = { ...frage, chat: 'k_88', von: 'lea' }

  const dabei = (wer: string) => [wer, { stand: 'dabei', zeigen: wer !== KIM }] as const
  // LEER is cloned each time, so that no two experiences share a nested object. As it stands, such
  // an experience began a minute ago and ends in two hours.
  const eines = (...leute: string[]): Ereignis => ({
    ...{ ...structuredClone(LEER), raum: 'wandern', plaetze: 9, seit, start: seit, ende },
    leute: Object.fromEntries(leute.map(dabei)),
  })
  const leasRaum = { gastgeber: 'lea', runde: 'k_88' }
  // Later spreads win, which gives three moments: fest began and ended a minute ago, treffen
  // begins in an hour, and fahrt is under way. Lea hosts the first two for k_88; in the third she
  // takes part and Mia hosts.
  zustand.experiences.erlebnisse = {
    fest: { ...eines('noah', 'mia', KIM), ...leasRaum, titel: leas('fest_titel'), ende: seit },
    treffen: { ...eines('noah', 'mia'), ...leasRaum, titel: leas('raum_treffen'), start },
    fahrt: {
      ...{ ...eines('noah', 'lea', KIM), gastgeber: 'mia', titel: 'Auf den Berg' },
      mitfahrten: {
        lea: { art: 'biete', abfahrt: leas('fahrt_abfahrt'), plaetze: 2 },
        [KIM]: { art: 'suche', abfahrt: 'kims_worte_1', plaetze: 1 },
      },
    },
  }
  // Kim's photo has a plain file name, but the value of KIM fits the pattern of gefundenIn, so an
  // answer that names its owner is noticed.
  const foto = { at: seit, stand: 'approved', erlebnis: 'fahrt', verborgen: {} } as const
  zustand.album.fotos.gipfel = { ...foto, von: 'lea', dateien: { ganz: leas('fahrt_foto') } }
  zustand.album.fotos.see = { ...foto, von: KIM, dateien: { ganz: 'see' } }
}

/** Films, for friends, for a topic and for everybody. */
function filme(zustand: Zustand): void {
  // Film and still share one label, so either of them counts as the same find.
  const film = (was: string) => ({ ganz: leas(`${was}_film`), still: leas(`${was}_film`) })
  const von = { von: 'lea', at: vorhin(), stand: 'approved' } as const
  const umfrage = (was: string) => ({
    ...{ art: 'umfrage' as const, x: 0.5, y: 0.5 },
    umfrage: { frage: leas(`${was}_frage`), optionen: ['Ja', 'Nein'] },
  })
  // The third value decides who the story is for, the second only labels its words.
  for (const [id, was, fuer] of [
    ['tagebuch', 'story', 'freunde'],
    ['wanderung', 'raumstory', 'raum:wandern'],
  ] as const) {
    zustand.stories.stories[id] = {
      ...{
        ...von,
        fuer,
        dateien: film(was),
        overlay: { beschriftung: leas(`${was}_text`), sticker: [umfrage(was)] },
      },
      ...{ art: 'video', width: 9, height: 9, album: true, gesehen: {}, reaktionen: {}, stimmen: {} },
    }
  }
  zustand.kurzvideos.videos.ausflug = {
    ...{ ...von, text: leas('kurzvideo_text'), oeffentlich: true, dateien: film('kurzvideo') },
    ...{ herzen: {}, ausgeblendet: {} },
    kommentare: [{ id: 'a', von: 'lea', at: jetzt(), text: leas('kurzvideo_kommentar') }],
  }
}

/** What Lea says and shows herself, the first time or once something has happened. */
async function reden(zustand: Zustand, lea: Wer, mal: 1 | 2): Promise<void> {
  // Signed out, she can't.
  if ((await lea('GET', '/me')).status !== 200) return
  const { lea: mitglied } = zustand.mitglieder
  if (mitglied) mitglied.konto.display_name = leas('name', mal)
  const profil = zustand.profile.lea
  // Without a profile the details land in a throwaway object and nothing fails.
  Object.assign(profil?.angaben ?? {}, { bio: leas('bio', mal), region: leas('region', mal) })
  const foto = leas('profilfoto', mal)
  // The newest goes to the front: the second time, leas_profilfoto_2 stands before
  // leas_profilfoto_1.
  profil?.fotos.unshift({ id: foto, datei: foto, status: 'approved' })

  for (const [wo, weg] of [
    ['vera', '/me/chats/lea-vera'],
    ['direkt', '/me/chats/lea-noah'],
    ['gruppe', '/me/raumchats/k_77'],
    ['raum', '/me/raumchats/k_88'],
    ['thema', '/me/raumchats/wandern'],
    ['fahrt', '/me/erlebnisse/fahrt/chat'],
  ] as const) {
    const worte = { text: leas(`${wo}_worte`, mal) }
    // Chats under /me/raumchats take words at /senden, the others at their own path.
    await lea('POST', weg.startsWith('/me/raumchats') ? `${weg}/senden` : weg, worte)
    // Attachments and planned calls go to these two alone. The check also narrows the type of wo,
    // so that the keys built from it below are ones that ORTE has.
    if (wo !== 'direkt' && wo !== 'gruppe') continue
    const umfrage = { frage: leas(`${wo}_umfrage`, mal), antworten: ['Ja', 'Nein'], dauer_stunden: 24 }
    // The latitude carries the mark as its last digit: 47.3111 becomes 47.31111 the first time and
    // 47.31112 the second. The longitude tells nothing.
    for (const beilage of [
      { art: 'ort', lat: ort(`${wo}_ort`, mal), lng: 8.5 },
      { art: 'live', lat: ort(`${wo}_live`, mal), lng: 8.5, minuten: 60 },
      { art: 'umfrage', ...umfrage },
    ]) {
      await lea('POST', `${weg}/beilage`, beilage)
    }
    // The group goes by its bare number here, though its chat is k_77.
    const wen = wo === 'direkt' ? { art: 'freund', ziel: 'noah' } : { art: 'gruppe', ziel: '77' }
    const anruf = { ...wen, start: new Date(bald()).toISOString(), notiz: leas(`${wo}_anrufplan`, mal) }
    await lea('POST', '/me/anrufe-geplant', anruf)
  }
  for (const [was, sichtbarkeit] of [
    ['status', 'freunde'],
    ['raumstatus', 'raum:wandern'],
  ]) {
    const status = { text: leas(`${was}_text`, mal), hintergrund: '#7c3aed', schrift: 'klar', sichtbarkeit }
    await lea('POST', '/me/stories/text', status)
  }
  await lea('POST', '/me/karte/standort', { lat: ort('karte', mal), lon: 8.5 })
}

/**
 * Lea and Noah are a couple and share all that two can share here, among it a group, a room and experiences. Vera is
 * her friend and no more than that, Ruth somebody whom she has asked, and Samuel a stranger who likes the same. Mia knows them all and tells of her.
 */
export async function leute() {
  const hier = probe()
  const { zustand, mitglied, chat, als } = hier
  for (const id of ['lea', 'noah', 'vera', 'ruth', 'samuel', 'mia', KIM, TOM]) {
    // Spreading false adds nothing, so only Kim and Tom are hidden. Their user names contain their
    // ids and are therefore found as well.
    mitglied(id, {
      konto: { country: 'CH', ...([KIM, TOM].includes(id) && { sichtbarkeit: 'verborgen' }) },
      ...{ benutzername: `${id}_in_wil`, findbar: true, geburtsdatum: '1990-05-17' },
    })
    ankreuzen(zustand, id, 'wandern')
    const foto = `${id}_foto`
    // Lea's own picture comes from reden, with a mark.
    if (id !== 'lea') zustand.profile[id]?.fotos.push({ id: foto, datei: foto, status: 'approved' })
  }
  hier.promoter('lea')
  for (const freund of ['noah', 'vera', 'mia']) {
    // Keyed by the friend, so each has one entry. Ruth's follows in wartendes as an open request,
    // and Samuel gets none.
    zustand.friends.freundschaften[freund] = { von: freund, an: 'lea', gefragt: 0, seit: 1, eng: ['lea'] }
  }
  const zuZweit = chat(['lea', 'noah'], { art: 'match' })
  // Mia's names for the group and the room fit the search pattern too, as mias_gruppe_name_1 does.
  const gruppe = chat(['mia', 'lea', 'noah'], { id: 'k_77', art: 'gruppe', name: 'mias_gruppe_name_1' })
  chat(['mia', 'lea', 'noah'], { id: 'k_88', art: 'gruppe', raum: 'wandern', name: 'mias_raum_name_1' })
  const thema = { id: 'thema:wandern:wil', art: 'thema', raum: 'wandern' } as const
  sichtbarkeitSetzen(zustand, chat(['mia', 'lea', 'noah', KIM, TOM], thema), KIM, true)
  chat(['lea', 'vera'])
  dateienIn(zustand, zuZweit, 'direkt')
  dateienIn(zustand, gruppe, 'gruppe')
  // Has to come before reden, which writes to the chat of fahrt.
  unternehmungen(zustand)
  filme(zustand)

  const [lea, mia, kim] = [als('lea'), als('mia'), als(KIM)]
  // Sharing on the map is agreed to before reden sends her place there.
  await lea('PUT', '/me/karte/freigabe', { modus: 'alle', dauer: 'immer', einwilligung: true })
  await reden(zustand, lea, 1)
  for (const wer of ['noah', 'vera', 'samuel']) {
    // The chat has to exist before Mia can post a contact to it by its id.
    senden(zustand, chat(['mia', wer]), 'mia', { empfohlen: 'lea' })
    await mia('POST', `/me/chats/mia-${wer}/beilage`, { art: 'kontakt', user_id: 'lea' })
  }
  for (const weg of ['/me/raumchats/wandern/senden', '/me/erlebnisse/fahrt/chat', '/me/erlebnisse/fest/chat'])
    await kim('POST', weg, { text: 'kims_worte_1' })
  await lea('POST', '/me/paar', { match_id: 'lea-noah' })
  // The call's id is known only from this answer; Noah accepts with it before Lea sends her
  // signal.
  const { anruf_id } = (await lea('POST', '/me/chats/lea-noah/anruf', {})).daten
  await als('noah')('POST', `/me/anrufe/${anruf_id}/annehmen`)
  await lea('POST', `/me/anrufe/${anruf_id}/signal`, { art: 'ice', daten: leas('anruf_signal') })
  await mia('POST', '/me/gratis-chat/gruppen/77/anruf', {})
  // Last, as whoever begins another call leaves this one.
  await wartendes(hier)
  // Speaking again uses the mark 2, which sets what she says after an event apart from what was
  // there before.
  return { ...hier, lea, weiterreden: () => reden(zustand, lea, 2) }
}
