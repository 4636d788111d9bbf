import { falschVerstanden, planbeispiele } from '../../../scripts/pimo/plaene'

test('day, time, friends and number are right in nearly all known plans, in every language', async () => {
  const beispiele = planbeispiele(`${__dirname}/saetze`)
  const falsch = await falschVerstanden(beispiele)
  const danebengegangen = beispiele.flatMap(({ sprache, satz }, i) =>
    falsch[i]?.length ? [`${sprache}: ${satz} (${falsch[i]?.join(', ')})`] : [],
  )
  expect(beispiele.length).toBeGreaterThan(250)
  // All of them, to be read when the next line fails.
  expect(danebengegangen.length > 5 ? danebengegangen : []).toEqual([])
})
