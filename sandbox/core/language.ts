type Language = 'en' | 'id'

let spoken: Language = 'en'

/** The app names English in all its calls, so the browser that has opened it last decides, by its "accept-language". */
export const hearLanguage = (languages = '') => void (spoken = languages.startsWith('id') ? 'id' : 'en')

export const spokenLanguage = () => spoken
