import { geraetename } from '@/platform/geraet/geraetename'

/** Names the device in every call that can sign it in: by it the member knows it in the list of devices. */
export const GERAET = { device_label: geraetename() || 'Android' }
