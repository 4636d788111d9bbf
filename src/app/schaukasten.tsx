export { Schaukasten as default } from '@/shell/kit/Schaukasten'
