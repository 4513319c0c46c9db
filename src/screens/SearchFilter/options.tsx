import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import { t } from '@/localization/translate';
import { commonNavigatorScreenOption } from '@/widgets/StackHeader/commonNavigatorScreenOption';

import { TestId } from './testId';

export const SearchFilterOptions = (): NativeStackNavigationOptions => ({
  ...commonNavigatorScreenOption(),
  headerShown: true,
  headerTitleAlign: 'center',
  title: t('searchFilter.ScreenHeaderName'),
  headerLeft: () => <GoBackCloseButton testID={TestId.CloseButton} />,
});
