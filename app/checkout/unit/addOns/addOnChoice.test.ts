import { chooseVariant, preselect, toggleAddOn } from './addOnChoice'

const addOn = (_id: string, generalTaskType: string, variants: string[] = []) => ({
  _id,
  item: { name: _id, generalTaskType },
  totalPrice: 200_000,
  subItem: variants.map(id => ({ _id: id, totalPrice: 100_000 })),
})
const modem = addOn('modem', 'Pengantaran Modem Rental (Add On)', ['10GB', '30GB', '60GB'])
const cleaning = addOn('cleaning', 'Cleaning')
const linen = addOn('linen', 'linen')
const offered = [modem, cleaning, linen]
const ids = (chosen: { _id: string }[]) => chosen.map(({ _id }) => _id)

test.each<[string, string[], boolean, string[]]>([
  ['a new stay', [], false, ['cleaning', '10GB']],
  ['an extension', ['30GB'], true, ['30GB']],
  ['an extension of a stay with linen', ['linen', 'gone'], true, ['linen']],
  ['an extension of a stay without add-ons', [], true, []],
])('The add-ons that are ticked by default for %s', (_, earlier, isExtension, chosen) => {
  expect(ids(preselect(offered, earlier, isExtension))).toEqual(chosen)
})

test('An add-on with variants is booked as one of its variants, after the add-ons without variants', () => {
  const ticked = toggleAddOn(toggleAddOn([], modem), linen)
  expect(ticked).toEqual([
    { _id: 'linen', price: 200_000 },
    { parent_id: 'modem', _id: '10GB', price: 100_000 },
  ])
  const changed = chooseVariant(ticked, modem, { _id: '60GB', totalPrice: 300_000 })
  expect(ids(changed)).toEqual(['linen', '60GB'])
  expect(ids(toggleAddOn(changed, modem))).toEqual(['linen'])
})
