import { ListRow } from '@/components/lists/ListRow'
import { RumoraText } from '@/components/RumoraText'
import { choose, PickerScreen } from '@/components/screens/PickerScreen'

interface ChoiceScreenProps {
  title: string
  /** Each choice is shown with its code, such as "English (EN)". */
  choices: { id: string; name: string; code: string }[]
  chosen: string
  onChoose: (id: string) => unknown
}

/** Shows the choices for a setting. A press on one of them closes the screen. */
export function ChoiceScreen({ title, choices, chosen, onChoose }: ChoiceScreenProps) {
  return (
    <PickerScreen title={title}>
      {choices.map(({ id, name, code }) => (
        <ListRow
          key={id}
          text={
            <>
              {name} (<RumoraText bold>{code}</RumoraText>)
            </>
          }
          isChosen={id === chosen}
          onPress={() => choose(() => void onChoose(id))}
          accessibilityLabel={`${code.toLowerCase()}-option`}
        />
      ))}
    </PickerScreen>
  )
}
