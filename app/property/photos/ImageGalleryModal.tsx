import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraNavigationButton } from '@/components/buttons/RumoraNavigationButton'
import { Deferred } from '@/components/Deferred'
import { Icon } from '@/components/Icon'
import { RumoraList } from '@/components/lists/RumoraList'
import { shadows } from '@/components/looks/shadows'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraHeader } from '@/components/RumoraHeader'
import { RumoraScreen } from '@/components/RumoraScreen'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService, type ScreenProps } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'
import { PropertyImage } from '@/homes/PropertyImage'
import houseSearch from '@/images/icon/house-search.svg'
import { Picture } from '@/platform/picture'

import { isPhoto, tileOf, stillOf, type GalleryMedia, type GallerySection } from './galleryMedia'
import { MediaTile } from './MediaTile'
import { MediaViewer, type Viewed } from './MediaViewer'

type GalleryParams = ScreenProps<'imageGalleryModal'>['route']['params']

/** A list of photos and videos. Pressing one opens it in full screen. */
export default function ImageGalleryModal({ route }: ScreenProps<'imageGalleryModal'>) {
  const params = route.params ?? {}
  const { title, images, imagesWithSection = [], handleChoosePhotoAnalytics, handleTrackEventVideoByGuest } = params
  const t = useTexts()
  const [viewed, setViewed] = useState<Viewed>()
  const [isOpen, setIsOpen] = useState(false)
  const [isPaused, setIsPaused] = useState(false)

  function open(next: Viewed) {
    if ('video' in next) handleTrackEventVideoByGuest?.()
    else handleChoosePhotoAnalytics?.(next.start)
    setViewed(next)
    setIsOpen(true)
  }

  const rows = imagesWithSection.length > 0 ? imagesWithSection.flatMap(galleryRowsOf) : images?.map(rowOfPhoto)
  return (
    <RumoraScreen
      header={
        <RumoraHeader
          title={title}
          renderRightItem={() => <RumoraNavigationButton mode="text" text={t('common.Close')} />}
          rightItemStyle={styles.close}
        />
      }
    >
      <Deferred>
        {rows ? (
          <RumoraList
            data={rows}
            initialListSize={4}
            pageSize={2}
            renderRow={({ item, index }) => <GalleryRow row={item} index={index} onOpen={open} />}
            wrapperContainerStyle={styles.rows}
          />
        ) : (
          <PropertyImage style={styles.placeholder} />
        )}
      </Deferred>
      <GalleryButtons {...params} routeKey={route.key} />
      {viewed && (
        <MediaViewer
          viewed={viewed}
          isOpen={isOpen}
          onClose={() => setIsOpen(false)}
          onHidden={() => setViewed(undefined)}
          isPaused={isPaused}
          onPause={setIsPaused}
        />
      )}
    </RumoraScreen>
  )
}

type GalleryRowData = { heading: string } | { isEnd: true } | { media: string | GalleryMedia; opens: Viewed }

const rowOfPhoto = (
  media: string | GalleryMedia,
  start: number,
  photos: (string | GalleryMedia)[],
): GalleryRowData => ({
  media,
  opens: { photos, start },
})

function galleryRowsOf({ title, media }: GallerySection): GalleryRowData[] {
  const photos = media.filter(isPhoto)
  const tiles = media.map(entry =>
    isPhoto(entry)
      ? rowOfPhoto(entry, photos.indexOf(entry), photos)
      : { media: entry, opens: { video: entry.url ?? '' } },
  )
  return [{ heading: title }, ...tiles, { isEnd: true }]
}

function GalleryRow({ row, index, onOpen }: { row: GalleryRowData; index: number; onOpen: (viewed: Viewed) => void }) {
  if ('isEnd' in row) return <View style={styles.end} />
  if ('heading' in row) {
    return (
      <View style={styles.heading}>
        <Icon name="images-outline" size={Layout.tinyIconSize} color={Colors.rumoraDarkgray} />
        <RumoraText role="heading" size={16} bold style={styles.title}>
          {row.heading}
        </RumoraText>
      </View>
    )
  }
  const { media, opens } = row
  const isVideo = 'video' in opens
  return (
    <MediaTile
      url={typeof media === 'object' && isVideo ? stillOf(media) : tileOf(media)}
      isVideo={isVideo}
      caption={typeof media === 'object' ? media.imageDescription : undefined}
      onPress={() => onOpen(opens)}
      accessibilityLabel={`media-${index}`}
    />
  )
}

/** The buttons to request a viewing and to open the 360° view. */
function GalleryButtons({ routeKey, ...params }: GalleryParams & { routeKey: string }) {
  const { showRequestViewing, handleRequestViewing, photo360enabled, handleShow360 } = params
  const t = useTexts()

  /** Waits until the gallery has opened, because a navigation before that would be ignored. */
  async function openNext(open?: () => void) {
    await NavigationService.waitFor('navigate')
    if (NavigationService.isInFront(routeKey)) open?.()
  }

  const has360 = photo360enabled && handleShow360
  if (!showRequestViewing && !has360) return null
  return (
    <View style={styles.buttons}>
      {showRequestViewing && (
        <RumoraButton
          onPress={() => openNext(handleRequestViewing)}
          style={styles.button}
          accessibilityLabel="request-showing-button"
        >
          <Picture source={houseSearch} style={styles.icon} />
          <RumoraText bold style={styles.caption}>
            {t('accommodation.requestShowing')}
          </RumoraText>
        </RumoraButton>
      )}
      {has360 && (
        <RumoraButton
          color="white"
          caption={t('common.show360Photo')}
          onPress={() => openNext(handleShow360)}
          style={styles.button}
          textStyle={styles.dark}
          accessibilityLabel="show-360-button"
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  close: { width: 'auto', minWidth: 30, marginLeft: Layout.smallMargin },
  rows: { paddingBottom: 70 },
  placeholder: { height: 200 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.smallMargin,
    height: Layout.controlHeight,
    paddingHorizontal: Layout.baseMargin,
  },
  title: { flex: 1, color: Colors.rumoraDarkgray },
  // The negative margin removes the space below the last tile.
  end: { height: Layout.hugeMargin, marginTop: -Layout.baseMargin, backgroundColor: Colors.lightergray },
  buttons: {
    position: 'absolute',
    bottom: Layout.smallMargin,
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'center',
    gap: Layout.smallMargin,
    pointerEvents: 'box-none',
  },
  button: { flexDirection: 'row', gap: Layout.smallMargin, paddingHorizontal: 12, boxShadow: shadows.floating },
  icon: { width: Layout.smallIconSize, height: Layout.smallIconSize },
  caption: { color: Colors.white },
  dark: { color: Colors.rumoraDarkgray },
})
