import { paymentGuides as english } from './documents/paymentGuides.en'
import { paymentGuides as indonesian } from './documents/paymentGuides.id'
import { howToPayGuides, howToPayOtherGuides, isTextKey } from './guides'

test.each([
  ['English', english],
  ['Indonesian', indonesian],
])('Every step of the guides has its %s text, and every text is used', (_, { virtualAcc }) => {
  const texts = Object.entries<unknown>(virtualAcc).flatMap(([name, group]) =>
    group instanceof Object ? Object.keys(group).map(key => `virtualAcc.${name}.${key}`) : [],
  )
  const used = Object.values({ ...howToPayGuides, permataFromOthers: howToPayOtherGuides.permata })
    .flat()
    .flatMap(guide => (guide ? [guide.title, ...guide.steps] : []))
  expect(used.filter(isTextKey).sort()).toEqual(texts.sort())
})
