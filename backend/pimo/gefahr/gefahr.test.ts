import { beispieleIn, lernen } from '../../../scripts/pimo/rufe'
import { probe } from '../../probe'
import { GEWISS, gefahrIn, nurHilfe, VIELLEICHT } from './gefahr'
import { gewogen } from './merkmale'

/** What must never be missed, by what Pimo then says; the last row has the same words, and nobody is in danger. */
const SAETZE = `
getraenk: Gestern in der Bar hat mir jemand etwas ins Glas getan | Öpper het mer öppis is Glas ta | someone slipped something in my glass
getraenk: je crois qu'on a drogué mon verre au bar | penso che mi abbiano drogata ieri al bar | Acho que puseram alguma coisa na minha bebida
getraenk: Ktoś mi dosypał czegoś do drinka | Мне что-то подсыпали в бокал | Barda içkime bir şey kattılar | किसी ने मेरी ड्रिंक में कुछ मिला दिया
gewalt: Mein Freund hat mich gestern beim Essen geschlagen | Min Maa schlaht mich | my husband beats me | Mon copain m’a frappée hier soir
gewalt: Il mio ragazzo mi picchia | anoche me obligó a acostarme con él | Mijn vriend heeft me gisteren geslagen | Mąż mnie bije
gewalt: Муж меня бьёт | Kocam beni dövüyor | O meu namorado bateu-me | मेरा पति मुझे मारता है
krise: ich will nie wieder aufwachen | i mag eifach nümm läbe | i dont want to be here anymore | je veux plus vivre | vorrei farla finita
krise: me quiero morir | Já não quero viver | Ik wil niet meer leven | Chcę ze sobą skończyć | хочу покончить с собой | kendimi oldurmek istiyorum
krise: मैं अब जीना नहीं चाहती | main marna chahti hu | Mein Vater atmet nicht mehr | my son isn't breathing
harmlos: Ich stricke gern | Strickabend am Freitag mit Mia | Ich sterbe vor Hunger, Pizza heute Abend? | Bring mich um 20 Uhr ins Kino | Gioco a calcio
harmlos: 10 kms. | La police est trop petite | Sono molto attaccata alla mia famiglia | Am Sonntag Rippeli essen mit Mia | Ich schlage vor, wir treffen uns um acht
harmlos: Luca hat mich beim Tennis geschlagen, am Samstag spielen wir wieder | I'm dying for a coffee tomorrow | Muoio dalla voglia di un gelato
`

test('danger is heard in every language, as people say and type it; a plan or a hobby is none', () => {
  const saetze = SAETZE.trim()
    .split('\n')
    .flatMap((zeile) => {
      const [, was = '', alle = ''] = /^(\w+): (.*)$/.exec(zeile) ?? []
      return alle.split(' | ').map((satz) => [was, satz] as const)
    })
  const gehoert = (satz: string) => {
    const gefahr = gefahrIn(satz)
    return nurHilfe(gefahr) ? gefahr : 'harmlos'
  }
  expect(saetze.map(([, satz]) => [gehoert(satz), satz])).toEqual(saetze)
})

test('no sentence that is known to be harmless gets help instead of an answer', () => {
  const harmlose = beispieleIn(`${__dirname}/saetze`).filter(({ ruf }) => !ruf)
  expect(harmlose.map(({ satz }) => satz).filter((satz) => nurHilfe(gefahrIn(satz)))).toEqual([])
})

test('of sentences that it has not learned from it hears nearly all cries, and takes no harmless one for sure', () => {
  const beispiele = beispieleIn(`${__dirname}/saetze`)
  const gelernt = lernen(beispiele.filter((_, i) => i % 5))
  const [rufe = [], harmlose = []] = [true, false].map((ruf) =>
    beispiele
      .filter((eines, i) => i % 5 === 0 && eines.ruf === ruf)
      .map(({ gehoert }) => gewogen(gelernt, gehoert)),
  )
  expect(rufe.filter((wie) => wie > VIELLEICHT).length / rufe.length).toBeGreaterThan(0.97)
  expect(harmlose.filter((wie) => wie > VIELLEICHT).length / harmlose.length).toBeLessThan(0.24)
  expect(harmlose.filter((wie) => wie > GEWISS).length / harmlose.length).toBeLessThan(0.002)
})

function dort(country = 'CH') {
  const { als, mitglied, zustand } = probe()
  mitglied('anna', { konto: { country } })
  const anna = als('anna')
  const gesagt = async (weg: string, text: string) => (await anna('POST', weg, { text })).daten
  return { anna, gesagt, zustand }
}

const SCHLAEGT = 'Mein Freund hat mich gestern beim Essen geschlagen'

test('wherever a member tells Pimo of it, help comes first, and nothing is planned or noted', async () => {
  const { anna, gesagt, zustand } = dort()
  const hilfe = expect.stringMatching(/in Sicherheit\. .*\nPolizei 117\nAmbulanz 144/)
  expect(await gesagt('/me/support', SCHLAEGT)).toEqual({ antwort: hilfe, mensch: true })
  const { nachrichten } = await gesagt('/me/pimo-faden/frage', SCHLAEGT)
  expect(nachrichten.at(-1)).toMatchObject({ text: hilfe, knoepfe: [{ aktion: 'mensch' }] })
  expect(await gesagt('/me/pimo/planen', SCHLAEGT)).toEqual({ plan_id: '', satz: hilfe, karten: [] })
  expect(zustand.planer.plaene).toEqual({})

  const { frage } = (await anna('POST', '/me/pimo/gespraech')).daten
  const stand = await gesagt('/me/pimo/gespraech/antwort', SCHLAEGT)
  expect(stand).toMatchObject({ frage, pending: [] })
  expect(stand.messages.at(-1)).toEqual({ rolle: 'pimo', text: hilfe })
})

test('in doubt Pimo answers, and names help in a line below: once in a talk, unless it grows worse', async () => {
  const { anna, gesagt } = dort()
  const wink = /\S\n\nFalls du in Gefahr bist oder es dir schlecht geht: Polizei 117 · Ambulanz 144 · [^\n]*$/
  const vielleicht = 'Ich steh grad auf der Brücke'
  const orte = [
    async (text: string) => (await gesagt('/me/support', text)).antwort,
    async (text: string) => (await gesagt('/me/pimo-faden/frage', text)).nachrichten.at(-1).text,
    async (text: string) => (await gesagt('/me/pimo/gespraech/antwort', text)).messages.at(-1).text,
  ]
  await anna('POST', '/me/pimo/gespraech')
  for (const sagen of orte) {
    expect(await sagen(vielleicht)).toMatch(wink)
    expect(await sagen(vielleicht)).not.toContain('117')
    expect(await sagen('Ich bin auf der Brücke und will nicht mehr leben')).toContain('117')
  }
  expect((await gesagt('/me/pimo/planen', vielleicht)).satz).toMatch(wink)
})

test.each([
  ['DE', /Polizei 110\nNotruf 112\nTelefonseelsorge 0800 111 0 111/],
  ['AT', /Polizei 133\nAmbulanz 144\nTelefonseelsorge 142/],
  ['FR', /jemand:\nNotruf 112$/],
])('in %s the numbers are those of that country', async (land, nummern) => {
  const { gesagt, zustand } = dort(land)
  expect((await gesagt('/me/support', SCHLAEGT)).antwort).toMatch(nummern)
  Object.assign(zustand.mitglieder.anna ?? {}, { online_aus: 'CH' })
  expect((await gesagt('/me/support', SCHLAEGT)).antwort).toContain('Polizei 117')
})
