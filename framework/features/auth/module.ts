import type { FeatureModule } from '@framework/core/featureModule';
import type { Entries, StateOf } from '@framework/core/registry';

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
import { biometrics } from './model/biometrics';
import { InputPasswordGenerator } from './molecules/InputPasswordGenerator';
import { inputPasswordGeneratorStylesCreator } from './molecules/InputPasswordGenerator.styles';
import { PasswordInputCapture } from './molecules/PasswordInputCapture';
import { CodeVerificationForm } from './organisms/CodeVerificationForm';
import { codeVerificationFormStylesCreator } from './organisms/CodeVerificationForm.styles';
import { SignInBottomSheet } from './organisms/SignInBottomSheet';
import { signInBottomSheetStyleCreator } from './organisms/SignInBottomSheet.styles';
import * as biometricsSagas from './sagas/biometrics';
import * as emailSagas from './sagas/email';
import * as loginSagas from './sagas/login';
import * as logoutSagas from './sagas/logout';
import * as passwordsSagas from './sagas/passwords';
import * as phoneSagas from './sagas/phone';
import * as rootSagas from './sagas/root';
import * as socialSagas from './sagas/social';
import * as tokensSagas from './sagas/tokens';
import * as emailScreens from './screens/emailScreens';
import * as passwordScreens from './screens/passwordScreens';
import { PhoneVerificationScreen } from './screens/PhoneVerificationScreen';
import * as registerScreens from './screens/registerScreens';
import { SignInScreen } from './screens/SignInScreen';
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
import { toggles } from './toggles';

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
const reducers = { biometrics };
const molecules = { InputPasswordGenerator, PasswordInputCapture };
const moleculeStyles = { inputPasswordGeneratorStylesCreator };
const organisms = { CodeVerificationForm, SignInBottomSheet };
const organismStyles = { codeVerificationFormStylesCreator, signInBottomSheetStyleCreator };
const sagas = {
  ...biometricsSagas,
  ...emailSagas,
  ...loginSagas,
  ...logoutSagas,
  ...passwordsSagas,
  ...phoneSagas,
  ...rootSagas,
  ...socialSagas,
  ...tokensSagas,
};
const screens = {
  ...emailScreens,
  ...passwordScreens,
  PhoneVerificationScreen,
  ...registerScreens,
  SignInScreen,
};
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
const templateStyles = { ...formStyles, signInTemplateStylesCreator };

declare module '@framework/core/registry' {
  interface RootState extends StateOf<typeof reducers> {}
  interface Hooks extends Entries<typeof hooks> {}
  interface Molecules extends Entries<typeof molecules> {}
  interface MoleculeStyles extends Entries<typeof moleculeStyles> {}
  interface Organisms extends Entries<typeof organisms> {}
  interface OrganismStyles extends Entries<typeof organismStyles> {}
  interface Sagas extends Entries<typeof sagas> {}
  interface Templates extends Entries<typeof templates> {}
  interface TemplateStyles extends Entries<typeof templateStyles> {}
}

export const authModule: FeatureModule = {
  hooks,
  reducers,
  molecules,
  moleculeStyles,
  organisms,
  organismStyles,
  sagas,
  screens,
  templates,
  templateStyles,
  persist: { biometrics: { whitelist: ['isBiometricEnabled', 'isPublicRSASaved'] } },
  toggles,
};
