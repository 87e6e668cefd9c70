import { collection } from '../core/collection'
import { idOf } from '../core/id'

/** A change that guests may make to a home during a long stay. */
interface Modification {
  _id: string
  descriptionEn: string
  descriptionId: string
}

const modification = (descriptionEn: string, descriptionId: string, _id = idOf('modifications', descriptionEn)) => ({
  _id,
  descriptionEn,
  descriptionId,
})

export const modifications = collection<Modification>('modifications', () => [
  modification('Paint the walls', 'Mengecat dinding'),
  modification('Put up shelves or pictures', 'Memasang rak atau gambar'),
  modification('Add an air conditioner', 'Menambah AC'),
  modification('Install a water filter', 'Memasang penyaring air'),
  // The app recognises this id, and then asks the guest for details.
  modification('Others', 'Lainnya', '63576b55b48707080d98348e'),
])
