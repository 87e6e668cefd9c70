import { StyleSheet, View } from 'react-native'

import { Icon } from '@/components/Icon'
import { linearGradient } from '@/components/looks/linearGradient'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import bath from '@/images/icon/bath.svg'
import building from '@/images/icon/building.svg'
import monitor from '@/images/icon/monitor.svg'
import panelLeft from '@/images/icon/panel-left.svg'
import sofaWhite from '@/images/icon/sofa-white.svg'
import wifi from '@/images/icon/wifi.svg'
import { Picture } from '@/platform/picture'

import type { ListingProperty } from '../types'
import { Tag } from './Tag'

/** The special features that a card can show. The keys are codes from the backend. */
const UNIQUENESS = {
  BATHTUB: { label: 'facilities.bathtub', icon: bath },
  FIX_INTERNET: { label: 'facilities.fixInternet', icon: wifi },
  SMART_TV: { label: 'facilities.smartTv', icon: monitor },
  SOFA_BED: { label: 'facilities.sofaBed', icon: sofaWhite },
  PRIVATE_LIFT: { label: 'facilities.privateLift', icon: panelLeft },
  MALL_ACCESS: { label: 'facilities.mallAccess', icon: building },
} as const

/** Promotions with these descriptions get no tag. */
const UNTAGGED_PROMOTIONS = ['flash sale', 'new']

/** Tags on the photos of a home: one special feature and one promotion. */
export function PhotoTags({ property }: { property: ListingProperty }) {
  const { promo, badge, displayUniqueness: [code = ''] = [] } = property
  return (
    <View style={styles.tags}>
      {code in UNIQUENESS && <UniquenessTag code={code as keyof typeof UNIQUENESS} />}
      <PromoLabelTag description={promo?.description} badge={badge} />
    </View>
  )
}

function UniquenessTag({ code }: { code: keyof typeof UNIQUENESS }) {
  const t = useTexts()
  const { label, icon } = UNIQUENESS[code]
  return (
    <Tag style={styles.unique}>
      <View style={styles.iconBox}>
        <Picture source={icon} style={styles.icon} />
      </View>
      <RumoraText size={12} bold style={styles.uniqueText}>
        {t(label)}
      </RumoraText>
    </Tag>
  )
}

function PromoLabelTag({ description = '', badge }: { description?: string; badge?: string }) {
  const t = useTexts()
  const wording = description.toLowerCase()
  if (!wording || UNTAGGED_PROMOTIONS.includes(wording)) return null
  if (wording.includes('influencer')) return <PromoTag look="influencer" text={t('homeCard.influencer')} />
  if (badge === 'RUMORA PREMIUM') return <PromoTag look="premium" text={t('homeCard.premium')} />
  return <PromoTag look="promo" text={description} />
}

const PromoTag = ({ look, text }: { look: 'promo' | 'premium' | 'influencer'; text: string }) => (
  <Tag style={styles[look]}>
    {look === 'premium' && <Icon name="ribbon-outline" size={15} />}
    <RumoraText size={12} bold numberOfLines={1} style={[styles.text, look === 'premium' && styles.onGold]}>
      {text}
    </RumoraText>
    {look === 'influencer' && <Icon name="star" size={15} color={Colors.ratingYellow} />}
  </Tag>
)

const styles = StyleSheet.create({
  tags: {
    position: 'absolute',
    left: Layout.baseMargin,
    right: Layout.baseMargin,
    bottom: Layout.smallMargin,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: Layout.tinyMargin,
    pointerEvents: 'none',
  },
  promo: { flexShrink: 1, backgroundColor: Colors.rumoraRed },
  premium: linearGradient('90deg, #B7822D, #D9A94F'),
  influencer: linearGradient('90deg, #A3157A, #D6338F'),
  text: { flexShrink: 1, color: Colors.white },
  onGold: { color: Colors.black },
  unique: { paddingLeft: 0, overflow: 'hidden', backgroundColor: Colors.white },
  uniqueText: { color: Colors.rumoraDarkred },
  iconBox: {
    width: 25,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    ...linearGradient(`120deg, ${Colors.rumoraRed}, ${Colors.rumoraDarkred}`),
  },
  icon: { width: 15, height: 15 },
})
