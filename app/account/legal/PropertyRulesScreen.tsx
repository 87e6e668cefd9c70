import { LegalScreen } from './LegalScreen'
import { useRulesTexts } from './propertyRules'
import { propertyRules } from './propertyRules.en'

const labels = {
  eligibility: { l2: 'a.', l3: 'b.', l4: 'c.' },
  overstay: { l1: '4.1', l2: '4.2' },
  obligations: { l1: '5.1', l2: 'a.', l3: 'b.', l4: 'c.', l5: '5.2', l6: '5.3' },
  restrictions: { l2: 'a.', l3: 'b.', l4: 'c.', l5: 'd.', l6: 'e.', l7: 'f.', l8: 'g.', l9: 'h.', l10: 'i.' },
  visitors: { l1: '7.1', l2: '7.2', l3: '7.3', l4: '7.4', l5: '7.5' },
  termination: { l2: 'a.', l3: 'b.', l4: 'c.', l5: 'd.', l6: 'e.', l7: 'f.', l8: 'g.' },
}

export default function PropertyRulesScreen() {
  const t = useRulesTexts()
  return <LegalScreen t={t} group="propertyRules" texts={propertyRules.propertyRules} labels={labels} />
}
