import { Schrift, type SchriftProps } from '@/shell/kit/Schrift'
import { Weblink } from '@/shell/kit/Weblink'

export interface Satz {
  /** The sentence with this in the place of the link. */
  satz: (link: string) => string
  wort: string
  /** The page of the website. */
  url: string
}

const HIER = '\u0000'

export function SatzMitLink({ satz, wort, url, ...schrift }: Satz & SchriftProps) {
  const [vorher, nachher] = satz(HIER).split(HIER)
  return (
    <Schrift art="neben" {...schrift}>
      {vorher}
      <Weblink weg={url} text={wort} />
      {nachher}
    </Schrift>
  )
}
