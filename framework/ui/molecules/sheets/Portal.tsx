import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  createContext,
  Fragment,
  useContext,
  useEffect,
  useId,
  useMemo,
  useSyncExternalStore,
  type PropsWithChildren,
  type ReactNode,
} from 'react';
import { StyleSheet, View } from 'react-native';

import { concealedStyle } from '@framework/platform/concealedStyle';
import { UnderMenu } from '@framework/platform/UnderMenu';

import { useIsInView } from '../../hooks/useIsInView';
import { HostContext, useHasOpenMenu } from './openMenus';

// Held outside React: in a context at the root, each update would search the whole tree for readers.
const contents = new Map<string, ReadonlyMap<string, ReactNode>>();
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function place(hostName: string, id: string, content: ReactNode) {
  const placed = new Map(contents.get(hostName));
  if (content) placed.set(id, content);
  else placed.delete(id);

  if (placed.size > 0) contents.set(hostName, placed);
  else contents.delete(hostName);
  listeners.forEach((listener) => listener());
}

/** Draws what is placed in it above its children. */
export function PortalHost({ name, children }: PropsWithChildren<{ name: string }>): ReactNode {
  const placed = useSyncExternalStore(subscribe, () => contents.get(name));
  return (
    <>
      <UnderMenu isCovered={useHasOpenMenu(name)}>{children}</UnderMenu>
      <HostContext value={name}>
        {[...(placed ?? [])].map(([id, content]) => (
          <Fragment key={id}>{content}</Fragment>
        ))}
      </HostContext>
    </>
  );
}

const OwnHosts = createContext<Record<string, string | undefined>>({});

/** For a stack that can be open twice: each copy draws only what was placed from within it. */
export function WithPortalHost({ name, children }: PropsWithChildren<{ name: string }>): ReactNode {
  const ownName = name + useId();
  const hosts = useMemo(() => ({ [name]: ownName }), [name, ownName]);
  return (
    <OwnHosts value={hosts}>
      <PortalHost name={ownName}>{children}</PortalHost>
    </OwnHosts>
  );
}

/** A sheet or menu above a screen goes out of view with that screen, and comes back with it. */
function InView({ children }: { children: ReactNode }) {
  const isInView = useIsInView();
  return (
    <View
      aria-hidden={!isInView}
      style={[StyleSheet.absoluteFill, styles.layer, !isInView && concealedStyle]}
    >
      {children}
    </View>
  );
}

export interface PortalProps {
  /** One of `core/constants/portals`, or a screen's own host. */
  hostName: string;
  children: ReactNode;
}

/** Content is drawn under its host's providers, so the screen's navigation and route go with it. */
export function Portal({ children, ...props }: PortalProps): ReactNode {
  const hostName = useContext(OwnHosts)[props.hostName] ?? props.hostName;
  const id = useId();
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);

  useEffect(() => {
    place(
      hostName,
      id,
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>
          <InView>{children}</InView>
        </NavigationRouteContext>
      </NavigationContext>,
    );
  }, [hostName, id, navigation, route, children]);
  useEffect(() => () => place(hostName, id, null), [hostName, id]);

  return null;
}

const styles = StyleSheet.create({ layer: { pointerEvents: 'box-none' } });
