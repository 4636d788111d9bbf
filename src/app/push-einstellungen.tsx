export { PushEinstellungen as default } from '@/mitteilungen/einstellungen/PushEinstellungen'
