import { LegalScreen } from './LegalScreen'
import { useTermsTexts } from './tnc'
import { tnc } from './tnc.en'

const labels = {
  capacity: { l2: '(a)', l3: '(b)' },
  miscom: { l1: '11.1', l2: '(a)', l3: '(b)', l4: '11.2', l5: '11.3', l6: '11.4' },
  info: { l1: '12.1', l2: '(A)', l3: '(B)', l4: '(C)', l5: '12.2' },
  supplies: { l1: '13.1', l2: '13.2', l3: '(A)', l4: '(B)' },
  // Texts such as `l1` and `l3` need no label, because they already begin with their number.
  reservation: {
    l2: '(a)',
    l4: '(c)',
    l5: '(d)',
    l6: '(e)',
    l7: '(f)',
    l8: '(g)',
    l9: '(h)',
    l10: '14.2',
    l12: '(b)',
    l13: '14.3',
    l14: '14.4',
    l15: '(a)',
    l16: '(b)',
    l17: '14.5',
    l18: '14.6',
    l19: '14.7',
    l20: '14.8',
  },
  limitation: { l1: '24.1', l2: '24.2', l3: '24.3' },
}

export default function TermsConditionsScreen() {
  const t = useTermsTexts()
  return <LegalScreen t={t} group="tnc" texts={tnc.tnc} labels={labels} />
}
