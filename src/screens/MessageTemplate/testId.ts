export const TestId = {
  Wrapper: 'MessageTemplateWrapper',
  ToggleSwitch: 'ToggleSwitch',
  MessageTemplateInput: 'MessageTemplateInput',
  MessageTemplateContent: 'MessageTemplateContent',
  SaveButton: 'SaveButton',
  CloseMessageTemplateCrossButton: 'CloseMessageTemplateCrossButton',
} as const;
