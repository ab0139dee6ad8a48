/*
 * Describes the account template's props: the account model without its loading flag, the
 * membership modal data and the guest banner's markup.
 */
import type { Hooks } from '@framework/core/registry';

import type { MyAccountModel } from '../../hooks/home/useMyAccount';

/**
 * Taken from the registered hook's return type, so the props follow when that hook changes.
 */
type MembershipModalData = ReturnType<Hooks['useMembershipModalData']>;

export interface MyAccountTemplateProps
  extends Omit<MyAccountModel, 'loading'>, MembershipModalData {
  html: string;
  css: string;
}
