import { cloneElement, Fragment, type ReactElement, type ReactNode } from 'react';

import { useLocale } from '@framework/services/hooks';
import type { TranslateOptions } from '@framework/services/locale/LocaleService';

export interface TransProps {
  i18nKey?: string;
  /** The text itself, used when there is no key. */
  defaults?: string;
  values?: TranslateOptions;
  /** The element that draws each tag; the tag's content becomes its children. */
  components?: Readonly<Record<string, ReactElement>>;
}

const TAG = /<(\w+)\s*\/>|<(\w+)>(.*?)<\/\2>/gs;

function renderTags(text: string, components: TransProps['components']): ReactNode[] {
  const parts: ReactNode[] = [];
  let position = 0;
  for (const { 0: match, 1: emptyName, 2: pairedName, 3: inner, index } of text.matchAll(TAG)) {
    const name = emptyName ?? pairedName ?? '';
    const element = components && Object.hasOwn(components, name) ? components[name] : undefined;
    const children = inner ? renderTags(inner, components) : [];
    parts.push(text.slice(position, index));
    if (element) parts.push(cloneElement(element, { key: index }, ...children));
    else parts.push(<Fragment key={index}>{name === 'br' ? '\n' : children}</Fragment>);
    position = index + match.length;
  }
  return [...parts, text.slice(position)].filter(Boolean);
}

/** Draws a text with tags, such as "Read the <link>terms</link>". Put it inside a `Text`. */
export function Trans({ i18nKey, defaults = '', values, components }: TransProps): ReactNode {
  const { t } = useLocale();
  return renderTags(
    i18nKey ? t(i18nKey, { ...(defaults && { defaultValue: defaults }), ...values }) : defaults,
    components,
  );
}
