import { ListRow } from '@/components/lists/ListRow'
import { RumoraText } from '@/components/RumoraText'
import { choose, PickerScreen } from '@/components/screens/PickerScreen'

interface ChoiceScreenProps {
  title: string
  /** Each with its short code: "English (EN)". */
  choices: { id: string; name: string; sign: string }[]
  chosen: string
  onChoose: (id: string) => unknown
}

/** A setting with few choices. Pressing any of them closes the screen. */
export function ChoiceScreen({ title, choices, chosen, onChoose }: ChoiceScreenProps) {
  return (
    <PickerScreen title={title}>
      {choices.map(({ id, name, sign }) => (
        <ListRow
          key={id}
          text={
            <>
              {name} (<RumoraText bold>{sign}</RumoraText>)
            </>
          }
          isChosen={id === chosen}
          onPress={() => choose(() => void onChoose(id))}
          accessibilityLabel={`${sign.toLowerCase()}-option`}
        />
      ))}
    </PickerScreen>
  )
}
