import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { RumoraRenderHtml } from '@/components/html/RumoraRenderHtml'
import { Layout } from '@/components/looks/StyleConstants'
import { textColors } from '@/components/looks/textColors'
import { ModalBox } from '@/components/overlays/ModalBox'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import offerReceived from '@/images/kwe-offer-received.svg'
import offerRejected from '@/images/kwe-offer-rejected.svg'
import offerStarted from '@/images/kwe-offer.svg'
import { Picture } from '@/platform/picture'

import type { Dialog } from './usePriceOffer'

interface OfferDialogProps {
  /** Undefined while no dialog is open. */
  dialog?: Dialog
  place: { name: string; roomName: string; dates: string }
  offer: string
  total: string
  onClose: () => void
  onPay: () => void
}

/** Shows the state of a price offer. Only a button closes the dialog, so that the guest does not miss the result. */
export function OfferDialog(props: OfferDialogProps) {
  const { dialog, onClose } = props
  // Keeps the content visible during the closing animation.
  const [last, setLast] = useState(dialog)
  if (dialog && dialog !== last) setLast(dialog)
  const Content = last && contents[last]
  return (
    <ModalBox
      isOpen={dialog !== undefined}
      onClose={() => dialog !== 'negotiating' && onClose()}
      position="center"
      backdropPressToClose={false}
      swipeToClose={false}
      aria-labelledby={TITLE_ID}
      style={styles.box}
    >
      {Content && <Content {...props} />}
    </ModalBox>
  )
}

const TITLE_ID = 'offer-dialog-title'

const Words = ({ isTitle, text }: { isTitle?: boolean; text: string }) => (
  <RumoraText id={isTitle ? TITLE_ID : undefined} size={isTitle ? 16 : 14} bold={isTitle} style={styles.words}>
    {text}
  </RumoraText>
)

const Name = ({ text }: { text: string }) => (
  <RumoraText bold style={styles.words}>
    {text}
  </RumoraText>
)

function Negotiating({ place }: OfferDialogProps) {
  const t = useTexts()
  return (
    <>
      <Picture source={offerStarted} contentFit="contain" style={styles.largePicture} />
      <Words isTitle text={t('priceOffer.negotiating')} />
      <Name text={place.name} />
      <Words text={place.dates} />
    </>
  )
}

function Approved({ place, ...props }: OfferDialogProps) {
  const t = useTexts()
  return (
    <>
      <Words isTitle text={t('priceOffer.approved.title')} />
      <Words text={t('priceOffer.approved.by')} />
      <RumoraText style={styles.words}>
        <RumoraText bold>{place.name}</RumoraText>, {place.roomName}
      </RumoraText>
      <Picture source={offerReceived} contentFit="contain" style={styles.picture} />
      <OfferedPrice {...props} caption={t('priceOffer.payNow')} />
    </>
  )
}

function Waiting({ place, ...props }: OfferDialogProps) {
  const t = useTexts()
  return (
    <>
      <Words isTitle text={t('priceOffer.waiting.title')} />
      <Words text={t('priceOffer.waiting.by')} />
      <Name text={place.name} />
      <RumoraRenderHtml source={{ html: t('priceOffer.waiting.question') }} baseFontStyle={styles.words} />
      <OfferedPrice {...props} caption={t('priceOffer.waiting.yes')} />
    </>
  )
}

function Rejected({ onClose }: OfferDialogProps) {
  const t = useTexts()
  return (
    <>
      <Words isTitle text={t('priceOffer.rejected.title')} />
      <Picture source={offerRejected} contentFit="contain" style={styles.picture} />
      <Words text={t('priceOffer.rejected.reason')} />
      <RumoraButton caption={t('common.tryAgain')} onPress={onClose} accessibilityLabel="offer-again-button" />
    </>
  )
}

const contents = { negotiating: Negotiating, approved: Approved, waiting: Waiting, rejected: Rejected }

type PriceProps = Omit<OfferDialogProps, 'place'> & { caption: string }

/** The offered price, with the button to pay it. */
function OfferedPrice({ offer, total, caption, onPay, onClose }: PriceProps) {
  const t = useTexts()
  return (
    <>
      <Words text={t('priceOffer.perNight')} />
      <RumoraText size={28} bold numberOfLines={1} style={[styles.words, styles.price]}>
        {offer}
      </RumoraText>
      <Words text={t('priceOffer.total', { total })} />
      <RumoraButton caption={caption} onPress={onPay} accessibilityLabel="pay-offer-button" />
      <RumoraButton
        type="text"
        noFormatting
        caption={t('common.Cancel')}
        onPress={onClose}
        textStyle={styles.cancel}
        accessibilityLabel="cancel-offer-button"
      />
    </>
  )
}

const styles = StyleSheet.create({
  box: {
    width: Layout.screenWidth - 30,
    gap: Layout.smallMargin,
    padding: Layout.mediumMargin,
    borderRadius: Layout.mediumRadius,
  },
  words: { textAlign: 'center' },
  largePicture: { alignSelf: 'center', width: 150, height: 150 },
  picture: { width: '100%', height: 100 },
  price: { color: textColors.green },
  cancel: { textDecorationLine: 'underline' },
})
