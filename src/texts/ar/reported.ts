/*
 * Gathers Arabic texts under a single `reported` key, covering navigation, gift card, map and
 * validation wording.
 */
import type { reported as english } from '../en/reported';

/**
 * The extra level matters when the texts are merged: `eGift` is also a top-level key elsewhere,
 * and at the same level one group would replace the other. Both first name messages share one
 * wording, as do both last name messages, so change them in pairs.
 */
export const reported: typeof english = {
  reported: {
    navigation: {
      instagramFeedCategory: '#RevirizadOR',
    },
    eGift: {
      otpInputLabel: 'رمز التحقق',
    },
    mapView: {
      pleaseSelect: 'يرجى تحديد {{fieldName}} الخاص بك',
      pleaseEnter: 'الرجاء إدخال {{fieldName}} الخاص بك',
    },
    validation: {
      invalidEmail: 'يرجى إدخال بريد إلكتروني صحيح',
      invalidFirstName: 'يرجى إدخال اسم أول صحيح',
      invalidLastName: 'يرجى إدخال اسم عائلة صحيح',
      invalidMobile: 'يرجى إدخال رقم هاتف صحيح',
      pleaseProvideValidFirstName: 'يرجى إدخال اسم أول صحيح',
      pleaseProvideValidLastName: 'يرجى إدخال اسم عائلة صحيح',
      isNotBeEmpty: 'لا يمكن ترك هذه الخانة فارغة',
    },
  },
};
