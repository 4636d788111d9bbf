import { geraetename } from './geraetename'

export const bauart = () => ({ plattform: 'web', os_version: geraetename(), app_version: '', build: '' })
