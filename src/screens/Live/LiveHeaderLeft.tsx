/*
 * Draws the close button for everybody and the camera and beauty filter buttons for a caster.
 * Switching the camera and leaving are handed up, since the room holds the engine and knows
 * whether to ask first, while the filter is switched directly through the store.
 */
import { StyleSheet, View } from 'react-native';

import beauty from '@assets/icons/live/beauty_filter_button.webp';
import camera from '@assets/icons/live/camera.webp';
import close from '@assets/icons/live/live_close_btn.webp';

import { setLiveBeautyFilter } from '@/features/live/actions';
import { beautyFilterEnabledSelector } from '@/features/live/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { unit } from '@/theme/theme';

import { HeaderButton } from './HeaderButton';

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 4 * unit } });

interface LiveHeaderLeftProps {
  isCaster: boolean;
  onPressSwitchCameraButton: () => void;
  onPressLeaveLive: () => void;
}

/** The way out, and what a caster does with her camera. */
export function LiveHeaderLeft({
  isCaster,
  onPressSwitchCameraButton,
  onPressLeaveLive,
}: LiveHeaderLeftProps) {
  const dispatch = useAppDispatch();
  // A press sends the opposite of the value in this render: while the filter is on, it dispatches
  // false.
  const isBeautified = useAppSelector(beautyFilterEnabledSelector);
  // With box-none the row itself catches no touches, so its gaps let them through to what lies
  // below.
  return (
    <View pointerEvents="box-none" style={styles.row}>
      <HeaderButton source={close} label={t('common.Close')} onPress={onPressLeaveLive} />
      {isCaster && (
        <>
          <HeaderButton source={camera} label={t('live.SwitchCamera')} onPress={onPressSwitchCameraButton} />
          <HeaderButton
            source={beauty}
            label={t('live.BeautyFilter')}
            isOn={isBeautified}
            onPress={() => dispatch(setLiveBeautyFilter(!isBeautified))}
          />
        </>
      )}
    </View>
  );
}
