import { useState } from 'react';
import { StyleSheet } from 'react-native';

import close from '@assets/icons/boost/close.webp';

import { createStatelessAnimatableComponent } from '@/components/createStatelessAnimatableComponent/createStatelessAnimatableComponent';
import { Image } from '@/components/Image/Image';
import { t } from '@/localization/translate';
import { unit } from '@/theme/theme';

import { StyledPhoto, StyledRemove, StyledRemoveGround } from './styles';

const Frame = createStatelessAnimatableComponent(StyledPhoto);

const styles = StyleSheet.create({
  photo: { width: '100%', height: '100%', borderRadius: 4 * unit },
  cross: { width: 12, height: 12 },
});

interface ReportPhotoProps {
  uri: string;
  /** From 1 on. */
  number: number;
  /** It has left. */
  onRemoved: () => void;
}

/** A photo that goes with the report. */
export function ReportPhoto({ uri, number, onRemoved }: ReportPhotoProps) {
  const [isLeaving, setLeaving] = useState(false);
  return (
    <Frame
      animation={isLeaving ? 'bounceOut' : 'bounceIn'}
      duration={isLeaving ? 300 : 500}
      onAnimationEnd={() => {
        if (isLeaving) onRemoved();
      }}
      testID={number === 1 ? 'FirstImage' : undefined}
    >
      <Image source={{ uri }} style={styles.photo} />
      <StyledRemove
        accessibilityLabel={t('violations.RemoveImage', { number })}
        onPress={() => setLeaving(true)}
      >
        <StyledRemoveGround>
          <Image source={close} resizeMode="contain" style={styles.cross} />
        </StyledRemoveGround>
      </StyledRemove>
    </Frame>
  );
}
