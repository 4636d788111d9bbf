import type { RequestListener } from 'node:http'

declare const weiterreichen: (...ruf: Parameters<RequestListener>) => boolean
export default weiterreichen
