import bandung from '@/images/cities/bandung.png'
import bekasi from '@/images/cities/bekasi.png'
import bogor from '@/images/cities/bogor.png'
import depok from '@/images/cities/depok.png'
import jakarta from '@/images/cities/jakarta.png'
import karawang from '@/images/cities/karawang.png'
import makassar from '@/images/cities/makassar.png'
import medan from '@/images/cities/medan.png'
import semarang from '@/images/cities/semarang.png'
import surabaya from '@/images/cities/surabaya.png'
import tangerang from '@/images/cities/tangerang.png'
import yogyakarta from '@/images/cities/yogyakarta.png'

export interface HandpickedCity {
  _id: string
  name: string
  urlName: string
  image: number
}

export const handpickedCityList: HandpickedCity[] = [
  { _id: '544a05f190e50d6a3d000001', name: 'Jakarta', urlName: 'jakarta', image: jakarta },
  { _id: '544a1fa1f0322dca3e000001', name: 'Bandung', urlName: 'bandung', image: bandung },
  { _id: '544e13c2f0322dca3e000035', name: 'Surabaya', urlName: 'surabaya', image: surabaya },
  { _id: '5459ec96239a2cc40a4711ba', name: 'Medan', urlName: 'medan', image: medan },
  { _id: '548fdb38f98b89f324e2705c', name: 'Tangerang', urlName: 'tangerang', image: tangerang },
  { _id: '544a2f95f0322dca3e000004', name: 'Bogor', urlName: 'Bogor', image: bogor },
  { _id: '546c9db1b094a31e06e08a6b', name: 'Depok', urlName: 'depok', image: depok },
  { _id: '54f922fac57cda1837012fe0', name: 'Karawang', urlName: 'karawang', image: karawang },
  { _id: '54b4bd9b48159335399a424b', name: 'Bekasi', urlName: 'bekasi', image: bekasi },
  { _id: '545321873eb76fdd0cb3a664', name: 'Makassar', urlName: 'makassar', image: makassar },
  { _id: '5459e2fc239a2cc40a4711b8', name: 'Semarang', urlName: 'semarang', image: semarang },
  { _id: '544a2c4ef0322dca3e000003', name: 'Yogyakarta', urlName: 'yogyakarta-jogja', image: yogyakarta },
]
