/** What analytics goes on calling the texts that have since been reworded. */
export const reported = {
  reported: {
    navigation: {
      instagramFeedCategory: '#RevirizadOR',
    },
    eGift: {
      otpInputLabel: 'Verification Code',
    },
    mapView: {
      pleaseSelect: 'Please select your {{fieldName}}',
      pleaseEnter: 'Please enter your {{fieldName}}',
    },
    validation: {
      invalidEmail: 'Please provide valid email',
      invalidFirstName: 'Please provide valid First Name',
      invalidLastName: 'Please provide valid Last Name',
      invalidMobile: 'Please provide valid Mobile',
      pleaseProvideValidFirstName: 'Please provide valid First Name',
      pleaseProvideValidLastName: 'Please provide valid Last Name',
      isNotBeEmpty: 'Is Not Be Empty',
    },
  },
};
