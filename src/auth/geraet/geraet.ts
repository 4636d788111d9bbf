/** Names the device in every call that can sign it in. */
export const GERAET = { device_label: 'Android' }
