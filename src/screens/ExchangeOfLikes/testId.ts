export const TestId = {
  ScrollView: 'ExchangeScrollView',
  Wrapper: 'Wrapper',
  ExchangeButton: 'ExchangeButton',
  PointHistoryLink: 'ExchangePointHistoryLink',
  RuleLink: 'ExchangeRuleLink',
  PrivacyPolicyLink: 'ExchangePrivacyPolicyLink',
} as const;
