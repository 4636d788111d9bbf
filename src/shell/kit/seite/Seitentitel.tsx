import { EineZeile } from '@/platform/EineZeile'
import { sg, useEinfach } from '../../einfach/einfach'
import { F } from '../../thema'

/** The title of a tab: one line, in whatever language. */
export const Seitentitel = ({ text }: { text: string }) => (
  <EineZeile
    role="heading"
    groesse={sg(24, useEinfach())}
    style={{ color: F.milch, fontWeight: '800', letterSpacing: -0.5 }}
  >
    {text}
  </EineZeile>
)
