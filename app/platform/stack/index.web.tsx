import {
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type StackNavigationState,
  type StackRouterOptions,
} from '@react-navigation/native'
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'

import { Cards } from './Cards'
import type { CreateStack } from './types'

/** Creates a stack with animations, which React Navigation's native stack does not have in browsers. */
export const createStack: CreateStack = () => createNavigatorFactory(StackNavigator)() as ReturnType<CreateStack>

type State = StackNavigationState<ParamListBase>
type Events = Record<string, never>
type StackProps = StackRouterOptions &
  DefaultNavigatorOptions<ParamListBase, undefined, State, NativeStackNavigationOptions, Events, unknown>

function StackNavigator(props: StackProps) {
  const { state, descriptors, render } = useNavigationBuilder<
    State,
    StackRouterOptions,
    Events,
    NativeStackNavigationOptions,
    Events
  >(StackRouter, props)

  const cards = state.routes.flatMap(({ key, name }) => {
    const card = descriptors[key]
    return card ? { key, name, options: card.options, element: card.render() } : []
  })
  return render(<Cards cards={cards} />)
}
