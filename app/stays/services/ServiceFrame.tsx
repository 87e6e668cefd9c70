/*
 * Draws the common page of a service: a picture with the titles on it, an optional card that
 * overlaps the picture, and the caller's content below. While loading or after a failure, an
 * indicator or a failure view takes the place of the whole page, so `card` and `children` are not
 * mounted then. Retrying and pulling to refresh both call `onReload`.
 */
import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { CustomActivityIndicator } from '@/components/CustomActivityIndicator'
import { FailureView } from '@/components/FailureView'
import { shadows } from '@/components/looks/shadows'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { PageScroll } from '@/components/screens/PageScroll'
import { Picture } from '@/platform/picture'
import { RefreshControl } from '@/platform/refreshControl'

interface ServiceFrameProps {
  picture: ComponentProps<typeof Picture>['source']
  pictureHeight?: number
  title: string
  subtitle: string
  isLoading: boolean
  /** The reason why the last request failed. */
  error?: string | null
  onReload: () => void
  /** Overlaps the lower part of the picture. */
  card?: ReactNode
  children?: ReactNode
}

/** The page of one service, with its picture and card above the scheduled visits. */
export function ServiceFrame({
  picture,
  pictureHeight = 200,
  title,
  subtitle,
  isLoading,
  error,
  onReload,
  card,
  children,
}: ServiceFrameProps) {
  // Loading is tested before the error, so a retry shows the indicator even if the old error is
  // still set.
  if (isLoading) return <CustomActivityIndicator />
  if (error) return <FailureView reason={error} onRetry={onReload} />
  // The card follows the picture in the layout, so a negative margin pulls it up to 150 from the
  // picture's top: a height of 350 gives 150 - 350 = -200, and the default 200 gives -50. The
  // titles are positioned absolutely and take no space, which this sum relies on. `refreshing` can
  // stay false because a reload that sets `isLoading` swaps the page for the indicator.
  return (
    <PageScroll
      contentContainerStyle={styles.page}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onReload} colors={[Colors.rumoraRed]} />}
    >
      <Picture source={picture} style={{ width: '100%', height: pictureHeight }} />
      <View style={styles.titles}>
        <RumoraText role="heading" size={16} bold>
          {title}
        </RumoraText>
        <RumoraText size={10} style={styles.quiet}>
          {subtitle}
        </RumoraText>
      </View>
      {card && <View style={[styles.card, { marginTop: CARD_TOP - pictureHeight }]}>{card}</View>}
      {children}
    </PageScroll>
  )
}

/** The distance of the card from the top of the picture. */
const CARD_TOP = 150

const styles = StyleSheet.create({
  page: { paddingBottom: Layout.hugeMargin },
  titles: { position: 'absolute', top: Layout.baseMargin, left: Layout.baseMargin },
  quiet: { color: Colors.dimgray },
  card: {
    marginHorizontal: Layout.baseMargin,
    padding: Layout.baseMargin,
    borderRadius: 10,
    backgroundColor: Colors.white,
    boxShadow: shadows.raised,
  },
})
