jest.mock('@/platform/speicher/speicher')

const neuerStart = (): typeof import('./geraetekennung') => {
  let modul = {} as typeof import('./geraetekennung')
  jest.isolateModules(() => {
    modul = require('./geraetekennung')
  })
  return modul
}

test('a device has a name once it was signed in, and keeps it through sign-outs and other accounts', async () => {
  const { geraetekennung } = neuerStart()
  expect(await geraetekennung('')).toBe('')
  const name = await geraetekennung('geheim')
  expect(name).toMatch(/^[0-9a-f]{64}$/)
  expect([await geraetekennung(''), await geraetekennung('anderes')]).toEqual([name, name])
})
