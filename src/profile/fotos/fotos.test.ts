import { befundZeilen, meldungZu, mitVorn } from './fotos'

const foto = (id: string, status = 'approved', reason?: string) => ({ id, status, reason })

test('what is said of a new photo follows its review', () => {
  const sagen = (...args: Parameters<typeof foto>) => meldungZu([foto('alt'), foto(...args)], { neu: 'a' })
  expect(sagen('a', 'review')).toEqual({ art: 'info', text: 'Foto wird geprüft.' })
  expect(sagen('a', 'rejected', 'Zu dunkel.')).toEqual({ art: 'fehler', text: 'Zu dunkel.' })
  expect(sagen('a')).toEqual({ art: 'ok', text: 'Foto ist drin.' })
  expect(sagen('b')).toBeUndefined()
  expect(meldungZu([], { text: 'Bitte neues Selfie.' })).toEqual({ art: 'ok', text: 'Bitte neues Selfie.' })
})

test('a photo moved to the front leaves the others in their order', () => {
  expect(
    mitVorn(
      ['a', 'b', 'c'].map((id) => foto(id)),
      'c',
    ).map(({ id }) => id),
  ).toEqual(['c', 'a', 'b'])
})

test('PIMO tells only what it knows, worst news after the verdict', () => {
  const texte = (befund: Parameters<typeof befundZeilen>[0], zu = foto('a')) =>
    befundZeilen(befund, zu).map(({ text }) => text)
  expect(texte({ qualitaet: 'gut', personen: 1 })).toEqual(['Starkes Foto.'])
  expect(
    texte({ qualitaet: 'kaum', gesicht_sichtbar: false, personen: 3, hinweis: 'Geh ans Fenster.' }),
  ).toEqual([
    'Dieses Foto wirkt schwächer als deine anderen.',
    '• Dein Gesicht ist nicht gut zu sehen.',
    '• Mehrere Personen — zeig dich allein auf dem Profilbild.',
    'PIMO: Geh ans Fenster.',
  ])
  expect(texte({}, foto('a', 'rejected', 'Ein Kind im Bild.'))).toEqual(['Ein Kind im Bild.'])
  expect(texte({}, foto('a', 'approved', 'Ein Kind im Bild.'))).toEqual([])
})
