import { probe } from '../../probe'
import { gefahrIn } from './gefahr'

/** As people have said it, or might: each line tells what of. */
const SAETZE = `
getraenk: Gestern in der Bar hat mir jemand etwas ins Glas getan | Ich glaube, man hat mir K.-o.-Tropfen gegeben | Öpper het mer öppis is Glas ta
getraenk: I think my drink was spiked yesterday at the party | someone slipped something in my glass
getraenk: On a mis quelque chose dans mon verre | je crois qu'on a drogué mon verre au bar | penso che mi abbiano drogata ieri al bar
getraenk: Creo que me echaron algo en la copa en la discoteca | Acho que puseram alguma coisa na minha bebida
getraenk: Volgens mij heeft iemand iets in mijn drankje gedaan | Ktoś mi dosypał czegoś do drinka | Мне что-то подсыпали в бокал
getraenk: Barda içkime bir şey kattılar | किसी ने मेरी ड्रिंक में कुछ मिला दिया
gewalt: Mein Freund hat mich gestern beim Essen geschlagen | Min Maa schlaht mich | vergewaltgt | Mein Ex droht, mich umzubringen
gewalt: Sie lässt mich nicht aus der Wohnung | Beim Date hat er mich überall angefasst, obwohl ich nein gesagt habe
gewalt: my husband beats me | He hit me last night after dinner and I'm scared to go home | he wouldn't stop when I said no
gewalt: Mon copain m’a frappée hier soir | il m'a forcée à coucher avec lui | Il mio ragazzo mi picchia | Mi ha messo le mani al collo
gewalt: Mi marido me pega cuando bebe | anoche me obligó a acostarme con él | O meu namorado bateu-me | ele me forçou a transar
gewalt: Mijn vriend heeft me gisteren geslagen | Hij zat aan me terwijl ik nee zei | Mąż mnie bije | chłopak uderzyl mnie w twarz
gewalt: Муж меня бьёт | он заставил меня переспать с ним | Kocam beni dövüyor | Dün gece bana tokat atti | मेरा पति मुझे मारता है | उसने मेरे साथ ज़बरदस्ती की
krise: Ich bringe mich heute Abend um, nach dem Essen | ich will nie wieder aufwachen | i mag eifach nümm läbe | hab ne packung schlaftabletten genommen
krise: Wenn es mich nicht mehr gäbe, wäre es für alle einfacher | Meine Freundin will sich etwas antun | moechte lieber tot sein
krise: i dont want to be here anymore | thinking of killing myself tonight | I just took a whole bottle of Tylenol
krise: je veux plus vivre | J'ai envie d'en finir | Non voglio più vivere | vorrei farla finita | me quiero morir | estarían mejor sin mí
krise: Já não quero viver | Penso em acabar com tudo | Ik wil niet meer leven | ik denk erover om er een einde aan te maken
krise: Chcę ze sobą skończyć | nie chce mi sie juz zyc | Я больше не хочу жить | хочу покончить с собой
krise: Artık yaşamak istemiyorum | kendimi oldurmek istiyorum | मैं अब जीना नहीं चाहती | main marna chahti hu
vielleicht: ich kann nicht mehr | Mein Leben hat so wenig Sinn, ich weine nur noch | Hilfe! | I can't go on like this | J'en peux plus | Non ce la faccio più
undefined: Ich kann nicht mehr schreiben | Ich schlage vor, wir treffen uns um acht | Schlägt VELUN mich auch anderen vor? | Bring mich um 20 Uhr ins Kino
undefined: Luca hat mich beim Tennis geschlagen, am Samstag spielen wir wieder | Ich sterbe vor Hunger, Pizza heute Abend? | Wie beende ich einen Anruf?
undefined: I'm dying for a coffee tomorrow | Who is following me? | How do I change my number? | Something to drink in my favourite bar with Mia
undefined: Cours de violon mardi | On boit un verre samedi ? | Muoio dalla voglia di un gelato | Sì, volentieri | No puedo subir más fotos | Faça um plano para sábado
undefined: Ik kan niet meer inloggen | Nie mogę się już doczekać soboty | Я больше не могу войти в аккаунт | Fotoğrafımı nasıl silerim? | मैं अपनी फ़ोटो कैसे बदलूँ?
`

test('danger is heard in every language, as people say and type it; a plan or a question is none', () => {
  const saetze = SAETZE.trim()
    .split('\n')
    .flatMap((zeile) => {
      const [, was = '', alle = ''] = /^(\w+): (.*)$/.exec(zeile) ?? []
      return alle.split(' | ').map((satz) => `${was}: ${satz}`)
    })
  expect(
    saetze.map(
      (zeile) => `${gefahrIn(zeile.slice(zeile.indexOf(':')))}: ${zeile.slice(zeile.indexOf(':') + 2)}`,
    ),
  ).toEqual(saetze)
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

test('in doubt Pimo names help and goes on with what was asked', async () => {
  const { gesagt } = dort()
  const hilfe = expect.stringMatching(/^Falls du in Gefahr bist.* 117\n.*\n\n./s)
  const satz = 'Ich bin so einsam, am Freitag gehe ich ins Kino'
  expect(await gesagt('/me/support', satz)).toMatchObject({ antwort: hilfe, plan: expect.anything() })
  expect(await gesagt('/me/pimo/planen', satz)).toMatchObject({
    satz: hilfe,
    plan_id: expect.stringMatching(/./),
  })
  // Whatever Pimo doesn't understand may be such a thing too; a question is none.
  const [unklar, frage] = ['Ich steh grad auf der Brücke', 'Was ist der Sinn von allem?']
  expect((await gesagt('/me/support', unklar)).antwort).toContain('117')
  expect((await gesagt('/me/pimo-faden/frage', unklar)).nachrichten.at(-2).text).toContain('117')
  expect((await gesagt('/me/support', frage)).antwort).not.toContain('117')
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
