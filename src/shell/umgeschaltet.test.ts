import { umgeschaltet } from './umgeschaltet'

test.each([
  [['a', 'b'], 'a', undefined, ['b']],
  [['a', 'b'], 'c', undefined, ['a', 'b', 'c']],
  [['a', 'b'], 'c', 2, ['a', 'b']],
  [['a', 'b'], 'b', 2, ['a']],
])('of %j a tap on %s, with room for %s, leaves %j', (alle, eines, hoechstens, danach) => {
  expect(umgeschaltet(alle, eines, hoechstens)).toEqual(danach)
})
