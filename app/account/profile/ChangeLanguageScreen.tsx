import { DropdownHolder } from '@/components/overlays/DropdownHolder'
import { DEFAULT_ERROR_MESSAGE } from '@/core/constants'
import { updateLang } from '@/core/state/actions'
import { useLocale, useTexts } from '@/core/texts/i18n'

import { ChoiceScreen } from './ChoiceScreen'

/** Languages are listed by their native names, so that all users can recognise theirs. */
const languages = [
  { id: 'en', name: 'English', code: 'EN' },
  { id: 'id', name: 'Bahasa', code: 'ID' },
]

export default function ChangeLanguageScreen() {
  const t = useTexts()

  async function change(id: string) {
    if (!(await updateLang(id))) DropdownHolder.alert('error', '', DEFAULT_ERROR_MESSAGE)
  }

  return <ChoiceScreen title={t('account.menu.lang')} choices={languages} chosen={useLocale()} onChoose={change} />
}
