import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { Gender } from '@/api/gender';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { selfCertStatusRequested } from '@/features/selfCertification/actions';
import { statusSelector } from '@/features/selfCertification/selectors';
import { selfCertificationFemaleTopSource } from '@/localization/localizedImages';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { Intro } from './Intro';

/** A woman who wants to be paid out proves who she is by a document, as men do. */
export function SelfCertificationFemale() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const status = useAppSelector(statusSelector);
  const isMan = useAppSelector(myProfileGenderSelector) === Gender.Man;
  useEffect(() => {
    if (isMan) navigation.goBack();
    else dispatch(selfCertStatusRequested());
  }, [dispatch, isMan, navigation]);
  return (
    <Intro
      status={status}
      picture={selfCertificationFemaleTopSource}
      onSubmit={() => navigateTo(RouteName.SelfCertificationSelect)}
    />
  );
}

export { SelfCertificationOptions as SelfCertificationFemaleOptions } from './SelfCertification';
