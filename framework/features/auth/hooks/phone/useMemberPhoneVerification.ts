/*
 * Tracks whether the mobile number in a form still needs proof. The form's number is built in full
 * and compared with the last number proved here, or else with the stored one. `onVerifyPhone`
 * opens the verification screen, and the successful answer comes back through the request listener
 * rather than through navigation. The form must stay mounted meanwhile, since the proved number
 * lives in local state.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { selectCountryNumberCode, selectUserDetails } from '@framework/core/user/selectors';
import { getCallingCode } from '@framework/core/utils/phoneNumbers';
import { useLocale } from '@framework/services/hooks';
import { useSnackbar, type SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { confirmation } from '@framework/ui/utils/notices';

import { verifyPhoneWithCodeRequest } from '../../model/actions';

/** For a form whose mobile number must be proved before it is saved. */
export function useMemberPhoneVerification(telephone: string, snackbar?: SnackbarController) {
  const navigation = useAppNavigation();
  const fromRouteName = useRoute().name;
  const { t } = useLocale();
  const verifiedPhoneSnackbarProps = useSnackbar();
  const marketCode = useSelector(selectCountryNumberCode) ?? '';
  const storedNumber = useSelector(selectUserDetails).telephone;
  const countryCallingCode = getCallingCode(telephone, storedNumber, marketCode);
  const [verifiedNumber, setVerifiedNumber] = useState<string>();
  // An empty `telephone` stays empty instead of becoming a bare calling code, so both flags below
  // turn false. With code `49` and telephone `12`, the result is `+4912`.
  const number = telephone && `+${countryCallingCode}${telephone}`;

  useOnRequestSuccess(verifyPhoneWithCodeRequest, (origin, provedNumber) => {
    // Another form that uses this hook would hear the same success; only the one whose route
    // opened the screen takes it.
    if (origin !== fromRouteName) return;
    // The shopper may have come back and changed the number before the answer.
    if (provedNumber !== null && number !== `+${provedNumber}`) return;
    setVerifiedNumber(number);
    (snackbar ?? verifiedPhoneSnackbarProps).show(
      confirmation(t('phoneVerification.success', { countryCallingCode, telephone }), {
        testID: 'phoneVerificationSuccessSnackbar',
      }),
    );
  });

  return {
    // Taking a number away needs no proof.
    shouldVerifyPhone: !!number && number !== (verifiedNumber ?? storedNumber),
    phoneVerified: !!number && number === verifiedNumber,
    onVerifyPhone: useStaticCallback(() =>
      navigation.navigate('phoneVerification', { telephone, countryCallingCode, fromRouteName }),
    ),
    verifiedPhoneSnackbarProps,
  };
}
