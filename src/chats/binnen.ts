/** What the promise answers, or undefined once so many milliseconds have passed: a dead connection may never answer. */
export const binnen = <T>(ms: number, versprechen: Promise<T>): Promise<T | undefined> =>
  new Promise((fertig, gescheitert) => {
    const uhr = setTimeout(fertig, ms, undefined)
    versprechen.then(fertig, gescheitert).finally(() => clearTimeout(uhr))
  })
