import { FieldInput } from '@/components/fields/FieldInput'

interface InputProps {
  value: string
  maxLength?: number
  onChangeText: (text: string) => void
}

/** One line of text, as it is typed. */
export const Input = (props: InputProps) => <FieldInput {...props} autoCapitalize="none" />
