export const TestId = {
  Wrapper: 'WelcomeWrapper',
  SelectCountryButton: 'SelectCountry',
  RuleLink: 'WelcomeRuleLink',
  PrivacyPolicyLink: 'WelcomePrivacyPolicyLink',
  CountrySelectableList: 'CountrySelectableList',
} as const;
