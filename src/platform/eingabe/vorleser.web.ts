import type { MouseEvent } from 'react'

/** No page learns of it. */
export const useVorleser = (): boolean => false

/** Such a click comes without a pointer, and so without its count. */
export const vorgelesenerTipp = (tun: () => void): object => ({
  tabIndex: 0,
  onClick: ({ detail }: MouseEvent) => {
    if (detail === 0) tun()
  },
})
