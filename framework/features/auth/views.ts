/*
 * Gathers the hooks, components and style creators of the sign-in, registration and password
 * screens into one typed object for the framework. Plain constants group them by kind, and both
 * the exported object and the registry's type declarations are drawn from these constants. A name
 * added to a constant therefore reaches the runtime object and the types together, and one that is
 * only imported reaches neither. Nothing is called here: the code only collects references.
 */
import type { FeatureViews } from '@framework/core/featureModule';
import type { Entries } from '@framework/core/registry';

import * as analyticsHooks from './hooks/analytics';
import { useBiometricSettings } from './hooks/biometrics';
import { useChangePassword } from './hooks/passwords/useChangePassword';
import { useForgotPassword } from './hooks/passwords/useForgotPassword';
import { usePasswordValidation } from './hooks/passwords/usePasswordValidation';
import { useResetPassword } from './hooks/passwords/useResetPassword';
import { useMemberPhoneVerification } from './hooks/phone/useMemberPhoneVerification';
import { usePhoneVerification } from './hooks/phone/usePhoneVerification';
import {
  useSignInBiometricErrorHandler,
  useSignInBiometricSwitch,
} from './hooks/signIn/biometricErrors';
import { useNavigationParentParams } from './hooks/signIn/entry';
import { useSignInMessage, useSignInWithEmailMessage } from './hooks/signIn/messages';
import { useAuthLogic } from './hooks/signIn/useAuthLogic';
import { useEmailVerification } from './hooks/signIn/useEmailVerification';
import { useSignIn } from './hooks/signIn/useSignIn';
import { useSignInPerformanceMeasure } from './hooks/signIn/useSignInPerformanceMeasure';
import { useSignInWithEmail } from './hooks/signIn/useSignInWithEmail';
import { useRegister } from './hooks/useRegister';
import { InputPasswordGenerator } from './molecules/InputPasswordGenerator';
import { inputPasswordGeneratorStylesCreator } from './molecules/InputPasswordGenerator.styles';
import { PasswordInputCapture } from './molecules/PasswordInputCapture';
import { CodeVerificationForm } from './organisms/CodeVerificationForm';
import { codeVerificationFormStylesCreator } from './organisms/CodeVerificationForm.styles';
import { SignInBottomSheet } from './organisms/SignInBottomSheet';
import { signInBottomSheetStyleCreator } from './organisms/SignInBottomSheet.styles';
import { ChangePasswordTemplate } from './templates/ChangePasswordTemplate';
import { EmailVerificationTemplate } from './templates/EmailVerificationTemplate';
import { ForgotPasswordTemplate } from './templates/ForgotPasswordTemplate';
import * as formStyles from './templates/forms.styles';
import { OTPCheckTemplate } from './templates/OTPCheckTemplate';
import { RegisterTemplate } from './templates/RegisterTemplate';
import { ResetPasswordTemplate } from './templates/ResetPasswordTemplate';
import { SignInTemplate } from './templates/SignInTemplate';
import { signInTemplateStylesCreator } from './templates/SignInTemplate.styles';
import { SignInWithEmailTemplate } from './templates/SignInWithEmailTemplate';

/**
 * The keys are the names under which the hooks are registered, so renaming an import renames its
 * entry too. The spread takes in every runtime export of the analytics module, and since it stands
 * last, an export there with the name of a hook above would replace that hook.
 */
const hooks = {
  useBiometricSettings,
  useChangePassword,
  useForgotPassword,
  usePasswordValidation,
  useResetPassword,
  useMemberPhoneVerification,
  usePhoneVerification,
  useSignInBiometricErrorHandler,
  useSignInBiometricSwitch,
  useNavigationParentParams,
  useSignInMessage,
  useSignInWithEmailMessage,
  useAuthLogic,
  useEmailVerification,
  useSignIn,
  useSignInPerformanceMeasure,
  useSignInWithEmail,
  useRegister,
  ...analyticsHooks,
};
const molecules = { InputPasswordGenerator, PasswordInputCapture };
const moleculeStyles = { inputPasswordGeneratorStylesCreator };
const organisms = { CodeVerificationForm, SignInBottomSheet };
const organismStyles = { codeVerificationFormStylesCreator, signInBottomSheetStyleCreator };
const templates = {
  ChangePasswordTemplate,
  EmailVerificationTemplate,
  ForgotPasswordTemplate,
  OTPCheckTemplate,
  RegisterTemplate,
  ResetPasswordTemplate,
  SignInTemplate,
  SignInWithEmailTemplate,
};
/**
 * Here the spread comes first, so the named creator wins if the form styles ever export the same
 * name.
 */
const templateStyles = { ...formStyles, signInTemplateStylesCreator };

/**
 * This merges the entries into the registry's own interfaces and leaves no trace at runtime. It
 * works as an addition because this file is itself a module with imports. The interfaces have
 * empty bodies, since their members come from the constants through typeof.
 */
declare module '@framework/core/registry' {
  interface Hooks extends Entries<typeof hooks> {}
  interface Molecules extends Entries<typeof molecules> {}
  interface MoleculeStyles extends Entries<typeof moleculeStyles> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

/**
 * The shorthand keys are the constants' names and must match what FeatureViews expects, so a
 * constant cannot be renamed alone.
 */
export const authViews: FeatureViews = {
  hooks,
  molecules,
  moleculeStyles,
  organisms,
  organismStyles,
  templates,
  templateStyles,
};
