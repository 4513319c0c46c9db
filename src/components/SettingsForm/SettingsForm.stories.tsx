/*
 * Shows a settings form with one email field, at rest and while it is sending.
 */
import { useForm } from 'react-hook-form';
import { View } from 'react-native';

import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import {
  SettingsForm,
  StyledFormGroup,
  StyledFormInput,
  StyledFormRemark,
  StyledFormTitle,
} from './SettingsForm';

/**
 * The fixed height gives the form an edge for its button to stand at. `loading` comes from the
 * story and submitting does nothing, so neither state ever changes by a press.
 */
function Form({ loading = false }: { loading?: boolean }) {
  const { control } = useForm({ defaultValues: { email: '' } });
  return (
    <View style={{ height: 420 }}>
      <SettingsForm buttonText={t('common.Save')} onSubmit={() => undefined} loading={loading}>
        <StyledFormGroup>
          <StyledFormTitle>{t('settingEmail.Title')}</StyledFormTitle>
          <StyledFormInput control={control} name="email" placeholder={t('settingEmail.EmailPlaceholder')} />
          <StyledFormRemark>{t('searchResult.failed.Caption')}</StyledFormRemark>
        </StyledFormGroup>
      </SettingsForm>
    </View>
  );
}

export const stories: Stories = { Form: () => <Form />, 'On its way': () => <Form loading /> };
