/*
 * Ties a screen's name to its component, options and route parameters, so that the compiler can
 * check the three together. Stacks and tabs share one entry shape and differ only in the type of
 * their options.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationOptions, NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { ParamsOf } from './navigationRef';
import type { AnyScreenName } from './screenNames';

export type ScreenProps<Name extends AnyScreenName> = {
  route: { key: string; name: Name; params: ParamsOf<Name> };
  navigation: NativeStackNavigationProp<ParamListBase>;
};

type Entry<Name extends AnyScreenName, Options> = {
  name: Name;
  component: ComponentType<ScreenProps<Name>>;
  options?: Options | ((props: ScreenProps<Name>) => Options);
  /** Tells two instances of the screen apart, such as two folders. */
  getId?: (route: { params: ParamsOf<Name> }) => string | undefined;
};

/**
 * Mapped over the names and then indexed by them, this gives a union with one entry type per
 * screen. A plain `Entry<AnyScreenName, Options>` would lose the link between a name and its own
 * parameters.
 */
type AnyEntry<Options> = { [Name in AnyScreenName]: Entry<Name, Options> }[AnyScreenName];

/** How a feature hands a screen to a stack. */
export type ScreenEntry = AnyEntry<NativeStackNavigationOptions>;
export type TabEntry = AnyEntry<BottomTabNavigationOptions>;
