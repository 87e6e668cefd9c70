import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { RumoraCarousel } from '@/components/carousel/RumoraCarousel'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { MediaWindow } from '@/components/overlays/MediaWindow'
import { useColumnWidth } from '@/components/PhoneColumn'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import { PropertyImage } from '@/homes/PropertyImage'
import { Picture } from '@/platform/picture'
import { VideoPlayer } from '@/platform/video'

import { PageSection, pageSectionEdges } from '../shared/PageSection'
import { isPhoto, photoOf, stillOf, type GalleryMedia } from './galleryMedia'

interface GuestMediaSectionProps {
  mediaGuestReview?: GalleryMedia[]
  /** Called whenever a photo or a video is opened. */
  handleTrackEventVideoByGuest?: () => void
}

/** A row of photos and videos by guests. */
export function GuestMediaSection({ mediaGuestReview = [], handleTrackEventVideoByGuest }: GuestMediaSectionProps) {
  const t = useTexts()
  const [shown, setShown] = useState<number>()
  const [isOpen, setIsOpen] = useState(false)
  if (mediaGuestReview.length === 0) return null

  function open(position: number) {
    handleTrackEventVideoByGuest?.()
    setShown(position)
    setIsOpen(true)
  }

  return (
    <PageSection title={t('propPage.mediaSharedByGuests')}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={pageSectionEdges}
        contentContainerStyle={styles.strip}
      >
        {mediaGuestReview.map((media, index) => (
          <RumoraPressable
            key={index}
            onPress={() => open(index)}
            aria-label={t(isPhoto(media) ? 'gallery.enlarge' : 'common.playVideo')}
            {...generateTestLabel(`guest-media-${index}`)}
          >
            <PropertyImage
              imageURI={isPhoto(media) ? (media.thumbnail ?? photoOf(media)) : stillOf(media)}
              style={styles.thumbnail}
            >
              {!isPhoto(media) && (
                <View style={styles.play}>
                  <Icon name="play-circle" size={Layout.baseIconSize} color={Colors.white} />
                </View>
              )}
            </PropertyImage>
          </RumoraPressable>
        ))}
      </ScrollView>
      {shown !== undefined && (
        <GuestMediaViewer
          media={mediaGuestReview}
          start={shown}
          isOpen={isOpen}
          onClose={() => setIsOpen(false)}
          onHidden={() => setShown(undefined)}
        />
      )}
    </PageSection>
  )
}

interface GuestMediaViewerProps {
  media: GalleryMedia[]
  start: number
  isOpen: boolean
  onClose: () => void
  onHidden: () => void
}

/** Shows one photo or video at a time. The others are not rendered, so that no hidden video plays. */
function GuestMediaViewer({ media, start, isOpen, onClose, onHidden }: GuestMediaViewerProps) {
  const t = useTexts()
  const width = useColumnWidth()
  const [position, setPosition] = useState(start)
  const [isPaused, setIsPaused] = useState(false)

  function turnTo(next: number) {
    setPosition(next)
    setIsPaused(false)
  }

  return (
    <MediaWindow
      title={t('propPage.mediaSharedByGuests')}
      buttonType="close"
      isOpen={isOpen}
      onClose={onClose}
      onHidden={onHidden}
    >
      {height => (
        <>
          <RumoraText size={18} style={styles.count}>
            {`${position + 1}/${media.length}`}
          </RumoraText>
          <View style={{ width }}>
            <RumoraCarousel
              title={t('propPage.mediaSharedByGuests')}
              height={height - COUNT_HEIGHT}
              firstIndex={start}
              loadMinimal
              loadMinimalSize={0}
              showsPagination={false}
              onIndexChanged={turnTo}
            >
              {media.map((entry, index) =>
                isPhoto(entry) ? (
                  <Picture key={index} source={photoOf(entry) ?? ''} contentFit="contain" style={styles.photo} />
                ) : (
                  <VideoPlayer
                    key={index}
                    url={entry.url ?? ''}
                    isPaused={isPaused || !isOpen}
                    onPause={setIsPaused}
                    style={styles.video}
                  />
                ),
              )}
            </RumoraCarousel>
          </View>
        </>
      )}
    </MediaWindow>
  )
}

const COUNT_HEIGHT = 45

const styles = StyleSheet.create({
  strip: { gap: Layout.smallMargin, paddingHorizontal: Layout.baseMargin },
  thumbnail: { width: 135, height: 110, borderRadius: 3 },
  play: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  count: { height: COUNT_HEIGHT, paddingTop: Layout.smallMargin, color: Colors.white },
  photo: { width: '100%', height: '100%' },
  video: { height: '90%', marginTop: 10, marginHorizontal: Layout.tinyMargin, borderRadius: Layout.mediumRadius },
})
