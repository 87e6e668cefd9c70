import { collection } from '../core/collection'
import { photoOf } from '../pictures/photo'

/** A staff member who looks after stays. */
interface Staff {
  opsId: string
  staffName: string
  /** Whether guests can call the staff member in the app. */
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

/** Returns the data of a staff member for guests. Voice calls need the id with "ops_" in front. */
export const staffReply = ({ opsId, staffName, allowedVoiceCall }: Staff, origin: string) => ({
  opsId: `ops_${opsId}`,
  staffName,
  staffPhoto: photoOf(origin, 'face', opsId).c_url,
  allowedVoiceCall,
})
