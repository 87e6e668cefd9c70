import { useEffect, useState } from 'react'

import { findByWords, type NamedOption } from '../lists/findByWords'

/** A keyword that is typed, and the options that it finds once the typing pauses. */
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
