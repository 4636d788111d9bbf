import { type Href, router } from 'expo-router'

/** The navigator around the talks, as far as it is needed here. */
export interface Aussen {
  getState: () => { index: number; routes: readonly { state?: Innen }[] } | undefined
  dispatch: (tat: object) => void
}

interface Innen {
  key?: string
  routeNames?: readonly string[]
}

/** Opens a talk in the place of those that are open, so that the way back leads out of them; anything else as ever. */
export const anDieStelle = (navigation: Aussen) => (ort: Href) => {
  const { routes = [], index = 0 } = navigation.getState() ?? {}
  const innen = routes[index]?.state
  const name = typeof ort === 'object' ? ort.pathname.slice(1) : ''
  if (typeof ort === 'string' || !innen?.key || !innen.routeNames?.includes(name)) return router.push(ort)
  const payload = { ...innen, index: 0, routes: [{ name, params: ort.params }] }
  navigation.dispatch({ type: 'RESET', target: innen.key, payload })
}
