/*
 * Renders a content page's photo block, with the account's photos or those of one department. Each
 * kind has a small component that calls its own logic hook, and both pass the result to a shared
 * card. That card adds the translated texts and connects the data, paging and press handlers.
 */
import type { ReactNode } from 'react';

import { useHook, useOrganism } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import type { useConfigurablePageInstagramFeedLogic } from '../hooks/blocks';
import type { SocialProofCardProps } from './SocialProofCard';

type Placement = Pick<
  SocialProofCardProps,
  'index' | 'onComponentReady' | 'containerStyle' | 'testID'
>;

/**
 * `logic` has the type of the account hook's result, so the department hook has to return a
 * compatible shape.
 */
function Card({
  logic,
  ...placement
}: Placement & { logic: ReturnType<typeof useConfigurablePageInstagramFeedLogic> }): ReactNode {
  const { t } = useLocale();
  const SocialProofCard = useOrganism('SocialProofCard');

  return (
    <SocialProofCard
      {...placement}
      title={t('home_page.vornStyle.title')}
      description={t('home_page.vornStyle.subtitle')}
      buttonText={t('home_page.vornStyle.viewAll')}
      data={logic.data}
      listProps={logic.listProps}
      onImagePress={logic.onInstagramFeedImagePress}
      onButtonPress={logic.onInstagramFeedViewAllStylesPress}
    />
  );
}

function AccountPhotos(props: Placement): ReactNode {
  return <Card {...props} logic={useHook('useConfigurablePageInstagramFeedLogic')()} />;
}

function DepartmentPhotos({
  departmentId,
  ...props
}: Placement & { departmentId: string }): ReactNode {
  return (
    <Card {...props} logic={useHook('useProductCategoriesInstagramFeedLogic')(departmentId)} />
  );
}

/** A content page's photo block. It shows, pages and opens the photos that were loaded for it. */
export function SocialProofBlock({
  departmentId,
  ...props
}: Placement & { departmentId?: string }): ReactNode {
  // The choice is made between components, not between hooks, so each component calls the same
  // hooks on every render. An empty `departmentId` counts as none.
  return departmentId ? (
    <DepartmentPhotos {...props} departmentId={departmentId} />
  ) : (
    <AccountPhotos {...props} />
  );
}
