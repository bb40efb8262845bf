import {
  createNavigatorFactory,
  useNavigationBuilder,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  type TypedNavigator,
} from '@react-navigation/native';
import type {
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
  NativeStackTypeBag,
} from '@react-navigation/native-stack';
import { useLayoutEffect, useRef } from 'react';
import { isLargeScreen } from '#/designsystem';
import { sidePanelRouter, type SidePanelRouterOptions } from './sidePanelRouter';
import { ModalStackView, SplitStackView } from './SidePanelStackView';

type SidePanelConfig = {
  enabled: () => boolean;
  /** The panel's share of the window's width. */
  widthFactor: number;
};

export const DEFAULT_SIDE_PANEL_CONFIG: SidePanelConfig = { enabled: () => isLargeScreen, widthFactor: 0.3 };

type Props = NativeStackNavigatorProps & { sidePanelConfig?: SidePanelConfig };

function StackWithSidePanelNavigator({ sidePanelConfig = DEFAULT_SIDE_PANEL_CONFIG, ...props }: Props) {
  'use no memo'; // `enabled` may answer differently at each drawing.
  const {
    id,
    initialRouteName,
    children,
    layout,
    screenListeners,
    screenOptions,
    screenLayout,
    ...viewProps
  } = props;
  const isEnabled = sidePanelConfig.enabled();
  // The router is made once, and must act on the layout that is on the screen now.
  const isEnabledNow = useRef(isEnabled);
  useLayoutEffect(() => {
    isEnabledNow.current = isEnabled;
  });

  const { state, descriptors, navigation, describe, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    SidePanelRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(sidePanelRouter, {
    id,
    initialRouteName,
    children,
    layout,
    screenListeners,
    screenOptions,
    screenLayout,
    isEnabled: () => isEnabledNow.current,
  });

  const stack = { state, descriptors, navigation, describe };
  return render(
    isEnabled ? (
      <SplitStackView {...stack} widthFactor={sidePanelConfig.widthFactor} />
    ) : (
      <ModalStackView {...viewProps} {...stack} />
    ),
  );
}

type TypeBag<ParamList extends ParamListBase> = Omit<NativeStackTypeBag<ParamList>, 'Navigator'> & {
  Navigator: typeof StackWithSidePanelNavigator;
};

/** A stack whose second screen opens beside the first on a large screen, and as a modal on a phone. */
export const createSidePanelNavigator = <ParamList extends ParamListBase>(): TypedNavigator<
  TypeBag<ParamList>
> => createNavigatorFactory(StackWithSidePanelNavigator)();
