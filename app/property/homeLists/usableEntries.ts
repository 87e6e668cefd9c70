import { canMake, isHome, readGallery } from '@/homes/homeCard'
import type { SaleRecord } from '@/homes/types'

import type { PopularBuildingGroup, VuzarozarVideo } from '../types'

/** Whether a home for sale has everything that its card needs. Unlike a home to rent, it needs no city. */
export const isForSale = ({ _id, name, urlName, ...home }: Partial<SaleRecord>) =>
  Boolean(_id && name && urlName) && canMake(() => readGallery(home))

export const hasHome = ({ videoUrl, hotel }: Partial<VuzarozarVideo>) => Boolean(videoUrl && hotel && isHome(hotel))

export const hasBuildings = ({ name, buildings }: Partial<PopularBuildingGroup>) =>
  Boolean(name && buildings instanceof Object)
