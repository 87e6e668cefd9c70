import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Layout } from '@/components/looks/StyleConstants'
import type { ContentProps } from '@/components/overlays/RumoraSwipeModal'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'

/** The menu of a question or a review, with the option to report it. */
export default function ReportQuestionOrReviewModal(props: ContentProps<'ReportQuestionOrReview'>) {
  const { from, handleReport, closeModal } = props
  const t = useTexts()
  return (
    <View style={styles.menu}>
      <RumoraPressable
        style={styles.close}
        onPress={closeModal}
        aria-label={t('common.Close')}
        {...generateTestLabel('close-sheet-button')}
      >
        <Icon name="close" size={Layout.smallIconSize} />
      </RumoraPressable>
      <RumoraPressable style={styles.row} onPress={handleReport} {...generateTestLabel('report-button')}>
        <RumoraText size={16} bold>
          {t(`propPage.${from}.report`)}
        </RumoraText>
      </RumoraPressable>
    </View>
  )
}

const styles = StyleSheet.create({
  menu: { paddingBottom: Layout.smallMargin },
  close: { alignSelf: 'flex-start', padding: Layout.smallMargin, marginLeft: Layout.tinyMargin },
  row: { justifyContent: 'center', height: Layout.controlHeight, paddingHorizontal: Layout.baseMargin },
})
