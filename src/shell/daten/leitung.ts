import { hoererkreis } from './hoererkreis'

const { hoeren, melden } = hoererkreis()
let tot = false

/** Whether the back end can be reached, as the last call has shown. */
export const leitung = {
  /** Hears when it is back after a failure. */
  hoeren,
  steht(da: boolean) {
    const zurueck = da && tot
    tot = !da
    if (zurueck) melden()
  },
}
