/** Whether it is a path of the service's own website: a second slash, in either direction, would name another host. */
export const eigenerPfad = (ziel: unknown): ziel is string =>
  typeof ziel === 'string' && /^\/(?![/\\])[\x21-\x7e]{0,500}$/.test(ziel) && !ziel.includes('\\')
