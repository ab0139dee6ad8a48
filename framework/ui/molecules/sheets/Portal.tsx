import { Portal as BasePortal } from '@gorhom/portal';
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, type ReactNode } from 'react';

export interface PortalProps {
  /** One of `core/constants/portals` or a screen's own host; the provider's host by default. */
  hostName?: string;
  children: ReactNode;
}

/** Content is drawn under its host's providers, so the screen's navigation and route go with it. */
export function Portal({ hostName, children }: PortalProps): ReactNode {
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);

  return (
    <BasePortal hostName={hostName}>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
      </NavigationContext>
    </BasePortal>
  );
}
