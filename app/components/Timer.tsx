import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native'

import { useTexts } from '@/core/texts/i18n'

import { Layout } from './looks/StyleConstants'
import { RumoraText } from './RumoraText'
import { useCountdown } from './useCountdown'

interface TimerProps {
  /** The deadline in Unix milliseconds. */
  expiredTime: number
  onTimeOut: () => void
  /**
   * Renders the countdown. `count` is the number of remaining seconds, or undefined until the server has sent its time.
   */
  customRender?: (count?: number) => ReactNode
  /** Shows only the numbers, such as "1 : 5 : 9". */
  renderWithoutText?: boolean
  styleProps?: StyleProp<TextStyle>
}

export function Timer({ expiredTime, onTimeOut, customRender, renderWithoutText, styleProps }: TimerProps) {
  const t = useTexts()
  const count = useCountdown(expiredTime, onTimeOut)

  if (customRender) return customRender(count)
  const left = Math.max(0, count ?? 0)
  const [hours, minutes, seconds] = [Math.floor(left / 3600), Math.floor(left / 60) % 60, left % 60]
  return (
    <RumoraText size={18} bold style={[styles.time, styleProps]}>
      {count === undefined ? (
        // Until the remaining time is known, an empty line keeps the content below in place.
        '\u00a0'
      ) : renderWithoutText ? (
        `${hours} : ${minutes} : ${seconds}`
      ) : (
        <>
          {hours} <RumoraText>{t('common.hour(s)')}</RumoraText> {minutes}{' '}
          <RumoraText>{t('common.minute(s)')}</RumoraText> {seconds} <RumoraText>{t('common.second(s)')}</RumoraText>
        </>
      )}
    </RumoraText>
  )
}

const styles = StyleSheet.create({
  time: { marginTop: Layout.smallMargin, textAlign: 'center' },
})
