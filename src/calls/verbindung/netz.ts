/** How the device is connected; empty where it can't tell. */
export type Netz = 'wlan' | 'mobil' | 'keins' | ''
