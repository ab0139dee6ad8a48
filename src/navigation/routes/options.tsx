/*
 * Small builders that a route combines to change its header, border, background or animation. Each
 * receives the stack's context and returns just the keys it changes, and `all` merges several into
 * one. The actions say where a header button leads.
 */
import { View } from 'react-native';

import { NavigationButton } from '../NavigationButton';
import type { OptionsContext, RouteOptions } from './types';

type Action = (navigation: OptionsContext['navigation']) => void;

/**
 * Later parts win key by key, and each part gets the same context. Of two parts that set
 * `contentStyle`, only the last one's change survives: `all(noTopLine, secondBackground)` would
 * bring the line back.
 */
export const all =
  (...parts: RouteOptions[]): RouteOptions =>
  (context) =>
    parts.reduce((options, part) => ({ ...options, ...part(context) }), {});

export const noHeader: RouteOptions = () => ({ headerShown: false });
export const noTopLine: RouteOptions = ({ contentStyle }) => ({
  contentStyle: [contentStyle, { borderTopWidth: 0 }],
});
export const bare = all(noHeader, noTopLine);
export const noAnimation: RouteOptions = () => ({ animation: 'none' });
export const secondBackground: RouteOptions = ({ contentStyle, colors }) => ({
  contentStyle: [contentStyle, { backgroundColor: colors.background.option2 }],
});

export const titled =
  (key: string): RouteOptions =>
  ({ t }) => ({ title: t(key) });
export const untitled: RouteOptions = () => ({ title: '' });

/**
 * The empty view takes the place of the preset's arrow; without the key, that arrow would stay.
 */
export const noBackButton: RouteOptions = () => ({ headerLeft: () => <View /> });
export const noRightButton: RouteOptions = () => ({ headerRight: () => <View /> });

export const goBack: Action = (navigation) => navigation.goBack();
export const openBag: Action = (navigation) =>
  navigation.navigate('shoppingCartNavigator', { screen: 'shoppingCart' });

/** Leaves a whole nested flow from any of its screens. */
export const dismiss: Action = (navigation) => navigation.getParent()?.goBack();

/** Shown even on the first screen of a stack. */
export const backButton: RouteOptions = ({ navigation }) => ({
  headerLeft: () => <NavigationButton name="Arrow Left" onPress={() => goBack(navigation)} />,
});

/**
 * Called without `close`, it still shows the cross, but a press does nothing.
 */
export const closeButton = (close?: Action) =>
  all(noBackButton, ({ navigation }) => ({
    headerRight: () => <NavigationButton name="Cross" onPress={() => close?.(navigation)} />,
  }));
