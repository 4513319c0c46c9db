import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FadeModal } from '@/components/FadeModal/FadeModal';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { changeOnboardingVisible } from '@/features/genreList/actions';
import { showSelector } from '@/features/genreList/selectors';
import { onBoardingImages } from '@/localization/localizedImages';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

/** A picture's height over its width. */
const ratio = 572 / 309;
const width = Math.min(0.8 * Layout.screen.width, (0.9 * Layout.screen.height) / ratio);

const styles = StyleSheet.create({
  picture: {
    width,
    height: width * ratio,
    justifyContent: 'flex-end',
    alignItems: 'center',
    paddingBottom: 0.15 * width,
  },
  away: { opacity: 0 },
  button: {
    width: 0.75 * width,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4 * unit,
    backgroundColor: theme.colors.quorelPurple.hex,
  },
  buttonText: { color: theme.colors.white.hex, fontWeight: theme.fontWeights.bold.numerical },
});

/** Built anew at each opening, so it begins with the first page. */
function Pages({ onClose }: { onClose: () => void }) {
  const [page, setPage] = useState(0);
  const isLast = page === onBoardingImages.length - 1;
  return (
    <View style={styles.picture}>
      {/* All are there from the start, so that none has to be waited for. */}
      {onBoardingImages.map((picture, index) => (
        <Image
          key={picture}
          source={picture}
          style={[StyleSheet.absoluteFill, index !== page && styles.away]}
        />
      ))}
      <Pressable style={styles.button} onPress={isLast ? onClose : () => setPage(page + 1)}>
        <Text style={styles.buttonText}>{t(isLast ? 'common.Close' : 'common.next')}</Text>
      </Pressable>
    </View>
  );
}

/** Explains genres in four pictures. */
export function Onboarding() {
  const dispatch = useAppDispatch();
  const close = () => void dispatch(changeOnboardingVisible(false));
  return (
    <FadeModal name={t('genreList.About')} isVisible={useAppSelector(showSelector)} onDismiss={close}>
      <Pages onClose={close} />
    </FadeModal>
  );
}
