import { useLayoutEffect } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { Divider } from '@/components/Divider'
import { RumoraList } from '@/components/lists/RumoraList'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraImage } from '@/components/RumoraImage'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import { useAppDispatch, useAppSelector } from '@/core/state/redux'
import coins from '@/images/rumorapoint.svg'

import { requestRumoraPointHistory } from '../listActions'
import { getRumoraPointHistory } from '../selectors'
import { usePointTexts } from './rumoraPoint'

export default function RumoraPointHistoryScreen() {
  const t = usePointTexts()
  const dispatch = useAppDispatch()
  const history = useAppSelector(getRumoraPointHistory)
  const { isLoadingRumoraPointHistory, errorMessageRumoraPointHistory } = useAppSelector(state => state.userReducer)
  const load = () => dispatch(requestRumoraPointHistory())

  // The load starts before the screen is drawn, so that the message for an empty list does not flash up.
  useLayoutEffect(() => void dispatch(requestRumoraPointHistory()), [dispatch])

  return (
    <RumoraScreen
      header={<RumoraHeader title={t('rumoraPoint.history')} renderLeftItem={() => <RumoraNavigationButton />} />}
    >
      <RumoraList
        data={history}
        isLoading={isLoadingRumoraPointHistory}
        error={errorMessageRumoraPointHistory}
        onRetry={load}
        initialListSize={15}
        renderSeparator={() => <Divider size="tiny" color={Colors.lightGray} />}
        renderRow={({ item: { point, type, expired } }) => (
          <View style={styles.row}>
            <RumoraImage source={coins} style={styles.coins} />
            <View style={styles.words}>
              <RumoraText bold>{t('common.points', { count: point })}</RumoraText>
              <RumoraText>
                {type === 'REWARD' || type === 'BOOKING' ? t(`rumoraPoint.sources.${type}`) : type}
              </RumoraText>
            </View>
            {expired !== '' && (
              <RumoraText size={12} style={styles.expiry}>
                {t('rumoraPoint.expires', { date: expired })}
              </RumoraText>
            )}
          </View>
        )}
      />
    </RumoraScreen>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.baseMargin, padding: Layout.baseMargin },
  coins: { width: 60, height: 60 },
  words: { flex: 1 },
  expiry: { color: Colors.dimgray },
})
