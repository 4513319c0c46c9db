import { useEffect, useState } from 'react';
import { View } from 'react-native';

import type { Stories } from '@/catalogue/stories';
import { SelectableListDataType } from '@/components/SelectableList/options';
import { TextButton } from '@/components/TextButton/TextButton';
import { fetchDateAreaSuccess } from '@/features/dateArea/actions';
import { t } from '@/localization/translate';
import { useAppDispatch } from '@/store/hooks';

import { DateAreaList } from './DateAreaList';

const area = (id: number, name: string) => ({ id, name, sortOrder: id });
const groups = [
  {
    ...area(1, '東京都 Tokyo'),
    children: ['恵比寿 Ebisu', '渋谷 Shibuya', '銀座 Ginza'].map((name, index) => area(10 + index, name)),
  },
  { ...area(2, '大阪府 Osaka'), children: [area(20, '梅田 Umeda')] },
  { ...area(3, 'その他 Elsewhere'), children: [] },
];

function Sheet() {
  const dispatch = useAppDispatch();
  const [isOpen, setOpen] = useState(false);
  useEffect(() => void dispatch(fetchDateAreaSuccess(groups)), [dispatch]);
  return (
    <View>
      <TextButton text={t('common.SeeMore')} onPress={() => setOpen(true)} />
      <DateAreaList
        dataType={SelectableListDataType.EditProfile}
        isModalVisible={isOpen}
        onCancelModalHandler={() => setOpen(false)}
      />
    </View>
  );
}

export const stories: Stories = { Sheet };
