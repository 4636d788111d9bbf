import { neuerVorrat } from './vorrat'

/** A line on which each film arrives when the test says so. */
function leitung() {
  const offen = new Map<string, () => void>()
  const weg: string[] = []
  const abgebrochen: string[] = []
  const vorrat = neuerVorrat<{ id: string }>({
    holen: ({ id }, signal) =>
      new Promise((fertig, gescheitert) => {
        offen.set(id, () => fertig(`hier/${id}`))
        signal.addEventListener('abort', () => {
          abgebrochen.push(id)
          gescheitert(new Error('Abbruch'))
        })
      }),
    loslassen: (uri) => void weg.push(uri),
  })
  const ankommen = async (id: string) => {
    offen.get(id)?.()
    offen.delete(id)
    await new Promise(process.nextTick)
  }
  const wollen = (behalten: string[], ...naechste: string[]) =>
    vorrat.wollen(
      behalten,
      naechste.map((id) => ({ id })),
    )
  return { vorrat, wollen, offen, weg, abgebrochen, ankommen }
}

test('the next film comes once the one that plays has enough, one after the other', async () => {
  const { vorrat, wollen, offen, ankommen } = leitung()
  wollen(['a'], 'b', 'c')
  expect([...offen.keys()]).toEqual([])
  vorrat.frei()
  expect([...offen.keys()]).toEqual(['b'])
  await ankommen('b')
  expect(vorrat.von('b')).toBe('hier/b')
  expect([...offen.keys()]).toEqual(['c'])
})

test('whoever swipes on takes the line, and after 300 films only those around are kept', async () => {
  const { vorrat, wollen, weg, abgebrochen, ankommen } = leitung()
  wollen(['0'], '1')
  vorrat.frei()
  wollen(['0', '1'], '2')
  expect(abgebrochen).toEqual(['1'])
  for (let i = 1; i <= 300; i++) {
    wollen([`${i - 1}`, `${i}`], `${i + 1}`, `${i + 2}`)
    vorrat.frei()
    await ankommen(`${i + 1}`)
  }
  expect(weg).toHaveLength(297)
  expect([vorrat.von('299'), vorrat.von('300'), vorrat.von('301')]).toEqual([
    'hier/299',
    'hier/300',
    'hier/301',
  ])
})
