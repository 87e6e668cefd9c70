import { collection } from '../core/collection'
import { photoOf } from '../pictures/photo'

/** Who looks after a stay. */
interface Staff {
  opsId: string
  staffName: string
  /** The guest may call. */
  allowedVoiceCall: boolean
}

export const staff = collection<Staff>(
  'staff',
  () => [
    { opsId: 'rina', staffName: 'Rina Kartika', allowedVoiceCall: true },
    { opsId: 'dedi', staffName: 'Dedi Kurniawan', allowedVoiceCall: true },
    { opsId: 'sari', staffName: 'Sari Wahyuni', allowedVoiceCall: false },
  ],
  'opsId',
)

/** Their ids begin otherwise where voice calls are made. */
export const staffReply = ({ opsId, staffName, allowedVoiceCall }: Staff, origin: string) => ({
  opsId: `ops_${opsId}`,
  staffName,
  staffPhoto: photoOf(origin, 'face', opsId).c_url,
  allowedVoiceCall,
})
