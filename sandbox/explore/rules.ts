import { idOf } from '../core/id'
import { settings } from '../core/settings'
import { placeCalled, placeWithId } from '../search/records'

interface Located {
  city: string
  area?: string
}

/** The part of a list for one city or district. */
interface Group<Item> {
  _id: string
  name: string
  members: Item[]
}

/** Groups items by city or district. The groups are sorted by the position of their first item. */
export function groupsOf<Item extends Located>(items: Item[]): Group<Item>[] {
  const names = new Set(items.map(groupNameOf))
  return [...names].map(name => ({
    _id: idOf('groups', name),
    name,
    members: items.filter(item => groupNameOf(item) === name),
  }))
}

function groupNameOf({ city, area = '' }: Located): string {
  const { urlName, name, group = name } = placeWithId(city)
  if (urlName !== 'jakarta' || settings.homeGroups === 'city') return group
  return placeCalled('jakarta-selatan').areas?.includes(area) ? 'Jakarta Selatan' : 'Jakarta Barat'
}
