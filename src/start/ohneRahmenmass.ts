import type { ReactElement } from 'react'

interface Props {
  render: (rahmen: object) => ReactElement
}

type Mass = Record<'width' | 'height', number>

/** Stands in for what the router measures of its frame at each start: only headers of its own would ask for it. */
export const FrameSizeProvider = ({ render }: Props): ReactElement => render({})

export const useFrameSize = <T>(waehlen: (mass: Mass) => T): T => waehlen({ width: 0, height: 0 })
