import { useState } from 'react'

import { Bitly } from '@/core/links/bitly'
import { useTexts } from '@/core/texts/i18n'
import { share } from '@/platform/share'

/** Milliseconds for which the button says that the link was copied. */
const COPIED_TIME = 2000

interface SharedPage {
  /** The address to share. Without it there is nothing to share. */
  pageUrl?: string
  /** The words before the link. */
  shareContent: string
  /** Called when the link is ready. */
  onShare?: () => void
}

/** Hands a link to other apps, or copies it where there are none. */
export function useShareLink({ pageUrl, shareContent, onShare }: SharedPage) {
  const t = useTexts()
  const [isRequestingShare, setIsRequestingShare] = useState(false)
  const [isCopied, setIsCopied] = useState(false)

  async function shareLink() {
    if (isRequestingShare || !pageUrl) return
    setIsRequestingShare(true)
    const link = await Bitly.shorten(pageUrl)
    setIsRequestingShare(false)
    onShare?.()
    const outcome = await share({
      title: t('common.share'),
      dialogTitle: t('common.shareUsing'),
      message: `${shareContent} ${link}`,
    })
    if (outcome !== 'copied') return
    setIsCopied(true)
    setTimeout(() => setIsCopied(false), COPIED_TIME)
  }

  return { canShare: Boolean(pageUrl), shareLink, isRequestingShare, isCopied }
}
