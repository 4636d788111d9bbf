import { createMiddleware } from 'hono/factory'
import { inSprache } from '../texte'
import { mitgliedZu, type Umgebung } from '../umgebung'

/** A call is answered in the language of the account, before sign-in in that of the app. */
export const mitSprache = createMiddleware<Umgebung>((c, next) =>
  inSprache(mitgliedZu(c)?.konto.language ?? c.req.header('Accept-Language')?.slice(0, 2), next),
)
