import type { AlertButton } from '@framework/platform/alerts';
import type { SocialLogin } from '@framework/platform/socialSignIn';

type Store = 'storage' | 'secureStore';
type Failure = `${Store}.${'read' | 'write'}`;

/** What a browser has for real and Jest has to keep in memory. */
export const createPhone = () => ({
  storage: new Map<string, string>(),
  secureStore: new Map<string, string>(),
  failing: new Set<Failure>(),
  files: new Map<string, string>(),
  alerts: new Array<{
    title: string;
    message?: string;
    buttons?: AlertButton[];
    /** How Android reports that another alert has taken its place. */
    onDismiss?: () => void;
  }>(),
  androidApiLevel: 35,
  googleAccount: null as SocialLogin | null,
  launchLink: '',
  isForcedRTL: false,
  /** How the screen is laid out, which a phone set to Arabic decides at the first launch. */
  isLaidOutRTL: false,
  isSplashVisible: true,
  restartLoaderColor: '',
  restarts: 0,
});

export const phone = createPhone();

export function createStoreMock(name: Store) {
  const open = (access: 'read' | 'write') => {
    if (phone.failing.has(`${name}.${access}`)) throw new Error(`${name} ${access} failed`);
    return phone[name];
  };
  return {
    getItem: async (key: string) => open('read').get(key) || null,
    setItem: async (key: string, value: string) => void open('write').set(key, value),
    removeItem: async (key: string) => void open('write').delete(key),
  };
}

/** `doMock` is not hoisted, so a mock may use this folder's imports. */
export function mockKit(name: string, create: () => object) {
  jest.doMock(name, () => Object.defineProperty(create(), '__esModule', { value: true }));
}
