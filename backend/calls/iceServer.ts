/**
 * What helps devices in different networks to find each other, from the setting `ICE_SERVER`:
 * `[{"urls": "turn:…", "username": "…", "credential": "…"}]`. On one machine none is needed.
 */
export const iceServer = (): RTCIceServer[] => JSON.parse(process.env.ICE_SERVER || '[]')
