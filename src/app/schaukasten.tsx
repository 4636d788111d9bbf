import { Schaustuecke } from '@/media/kreativ/story/Schaustuecke'
import { Schaukasten } from '@/shell/kit/schaukasten/Schaukasten'

export default () => <Schaukasten weitere={<Schaustuecke />} />
