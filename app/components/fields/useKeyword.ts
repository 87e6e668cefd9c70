import { useEffect, useState } from 'react'

import { findByWords, type NamedOption } from '../lists/findByWords'

/**
 * Returns a search keyword, a function that changes it, and the matching options, which are updated when the user
 * pauses typing.
 */
export function useKeyword<Option extends NamedOption>(options: Option[]) {
  const [keyword, setKeyword] = useState('')
  const [searched, setSearched] = useState('')

  useEffect(() => {
    const timer = setTimeout(() => setSearched(keyword), 200)
    return () => clearTimeout(timer)
  }, [keyword])

  function search(text: string) {
    setKeyword(text)
    if (text === '') setSearched('')
  }

  return { keyword, search, found: findByWords(options, searched) }
}
