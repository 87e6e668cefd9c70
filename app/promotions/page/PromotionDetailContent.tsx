import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { linearGradient } from '@/components/looks/linearGradient'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraImage } from '@/components/RumoraImage'
import { RumoraText } from '@/components/RumoraText'
import { useLocale, useTexts } from '@/core/texts/i18n'
import { formatDay } from '@/core/time/day'
import calendar from '@/images/promotion/calendar.svg'
import { Picture } from '@/platform/picture'

import type { PromotionRecord } from '../types'
import { HowToSteps } from './HowToSteps'
import { openDocument } from './openPromoted'
import { Voucher } from './Voucher'

interface PromotionDetailContentProps {
  promotion: PromotionRecord
  onShowVideo: () => void
}

/** The description of a promotion, with its voucher and instructions. */
export function PromotionDetailContent({ promotion, onShowVideo }: PromotionDetailContentProps) {
  const t = useTexts()
  const { intro, voucherCode, contentImage, content, pdf, pdfButton, video, howTos = [] } = promotion
  return (
    <>
      <View style={styles.content}>
        {intro && (
          <RumoraText size={16} bold>
            {intro}
          </RumoraText>
        )}
        {voucherCode && (
          <>
            <Period promotion={promotion} />
            <Voucher code={voucherCode} />
          </>
        )}
        {contentImage?.c_largeUrl && <RumoraImage source={contentImage.c_largeUrl} />}
        {content && typeof content === 'string' && (
          <RumoraText bold style={styles.text}>
            {content}
          </RumoraText>
        )}
        {pdf && (
          <RumoraButton
            type="bordered"
            caption={pdfButton}
            onPress={() => openDocument(pdf)}
            accessibilityLabel="open-pdf-button"
          />
        )}
        {video && (
          <RumoraPressable onPress={onShowVideo} style={styles.video} {...generateTestLabel('show-video-button')}>
            <RumoraText bold style={styles.videoText}>
              {t('promotion.howToUsePromo')}
            </RumoraText>
            <View style={styles.disc}>
              <Icon name="play" size={15} color={Colors.rumoraRed} />
            </View>
          </RumoraPressable>
        )}
      </View>
      {howTos.length > 0 && <HowToSteps steps={howTos} />}
    </>
  )
}

/** The period in which the voucher is valid. */
function Period({ promotion: { formattedTimeStart, formattedTimeEnd } }: { promotion: PromotionRecord }) {
  const t = useTexts()
  const locale = useLocale()
  const days = [formattedTimeStart, formattedTimeEnd].flatMap(time => (time ? formatDay(time.slice(0, 8), locale) : []))
  if (days.length === 0) return null
  return (
    <View style={styles.period}>
      <Picture source={calendar} style={styles.icon} />
      <RumoraText style={styles.days}>{`${t('promotion.promoPeriod')}: ${days.join(' - ')}`}</RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  content: { gap: Layout.baseMargin, paddingHorizontal: Layout.baseMargin, paddingBottom: Layout.baseMargin },
  text: { textAlign: 'center' },
  period: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.smallMargin,
    minHeight: Layout.controlHeight,
    paddingVertical: Layout.tinyMargin,
    paddingHorizontal: Layout.baseMargin,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.grayText,
    borderRadius: 12,
  },
  days: { flex: 1 },
  icon: { width: 20, height: 20 },
  video: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 50,
    paddingHorizontal: Layout.baseMargin,
    borderRadius: 12,
    ...linearGradient(`90deg, ${Colors.rumoraRed}, ${Colors.rumoraDarkred}`),
  },
  videoText: { color: Colors.white },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 30,
    height: 30,
    borderRadius: 15,
    backgroundColor: Colors.white,
  },
})
