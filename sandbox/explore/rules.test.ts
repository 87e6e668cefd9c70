import { buildWorld } from '../core/collection'
import { changeSettings } from '../core/settings'
import { propertyCalled } from '../property/records'
import { groupsOf } from './rules'

buildWorld()

test.each([
  ['city', ['Jakarta: CEM01 MEL02 KEN12A', 'Bandung Kota: DAG02']],
  ['district', ['Jakarta Selatan: CEM01 KEN12A', 'Bandung Kota: DAG02', 'Jakarta Barat: MEL02']],
])('Home lists are grouped by %s', (homeGroups, groups) => {
  changeSettings({ homeGroups })
  const chosen = ['CEM01', 'DAG02', 'MEL02', 'KEN12A'].map(propertyCalled)
  const found = groupsOf(chosen).map(({ name, members }) => `${name}: ${members.map(({ genId }) => genId).join(' ')}`)
  expect(found).toEqual(groups)
})
