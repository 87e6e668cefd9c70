import { collection } from '../core/collection'
import { idOf } from '../core/id'
import { propertyCalled } from '../property/records'

/** A list of homes or places on the home tab that was put together by hand. */
interface HandPicked {
  code: 'apartments' | 'houses' | 'buildings' | 'budget'
  /** Each entry is the `genId` of a property or the `urlName` of a place. */
  chosen: string[]
}

const handPicked = collection<HandPicked>('choices', () => [
  {
    code: 'apartments',
    chosen: 'KEN12A KEN20F SRI05B MAT08B DAG02 BDG01 BDG03 BDG07 SBY02 SBY01 SBY03 SBY07'.split(' '),
  },
  { code: 'houses', chosen: 'CEM01 MEL02 BUN11 KNR06 LAN11 BGV12 KRS13 DLM14'.split(' ') },
  {
    code: 'buildings',
    chosen:
      'menara-kenanga sriwijaya-suites apartemen-matahari wisma-lontar dago-asri puri-edelweis menara-mirah taman-delima'.split(
        ' ',
      ),
  },
  { code: 'budget', chosen: ['jakarta', 'bandung'] },
])

export const chosenFor = (list: HandPicked['code']) => handPicked.find(({ code }) => code === list)?.chosen ?? []

/** A video in which an influencer shows a home. */
interface Video {
  _id: string
  /** The id of the property. */
  property: string
  influencerUsername: string
}

const video = (genId: string, influencerUsername: string): Video => ({
  _id: idOf('videos', genId),
  property: propertyCalled(genId)._id,
  influencerUsername,
})

export const videos = collection<Video>('videos', () => [
  video('KEN12A', 'dimas.pulang'),
  video('ANY07', 'rani.dan.rumah'),
  video('KEN20F', 'sinta.singgah'),
  video('BAL11', 'bagus.jalan'),
])
