import { useState } from 'react'

import { Bitly } from '@/core/links/bitly'
import { useTexts } from '@/core/texts/i18n'
import { share } from '@/platform/share'

/** How long the button shows that the link was copied, in milliseconds. */
const COPIED_TIME = 2000

interface SharedPage {
  /** The URL to share. While it is missing, sharing is disabled. */
  pageUrl?: string
  /** The text before the link. */
  shareContent: string
  /** Called when the shortened link is ready. */
  onShare?: () => void
}

/** Shares a link with other apps, or copies it if the device cannot share. */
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
