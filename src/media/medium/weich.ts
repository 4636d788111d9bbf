import type { Overlay } from '../overlay/typen'

/** How strongly a picture is blurred by its own decoration. */
export const weichVon = (overlay?: Overlay): number => Math.min(20, overlay?.weich ?? 0)
