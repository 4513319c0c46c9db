/*
 * Shows the member's own meet-up post in a modal, with its picture, views, time since posting and
 * details, and offers to edit or delete it. Visibility belongs to the parent: this component calls
 * `onClose`, and both Edit and a confirmed deletion do so before they go on. Deleting passes
 * through an alert and then a store action, while editing leads to another screen. A press on the
 * post's photo fills local viewer state, which drives a second modal beside the first.
 */
import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import eye from '@assets/icons/eye.webp';
import calendar from '@assets/icons/meet-up-post/calendar-purple.webp';

import {
  ConfirmImageModal,
  initialConfirmImageProps,
} from '@/components/ConfirmImageModal/ConfirmImageModal';
import { Image } from '@/components/Image/Image';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Text } from '@/components/Text/Text';
import { MeetUpStatus, type MeetUpRecord } from '@/features/meetUp/records';
import { deleteMeetUpRequested } from '@/features/meetUpPost/actions';
import { memberLine } from '@/localization/memberLine';
import { timeAgo } from '@/localization/timeAgo';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { OwnCallModal } from './OwnCallModal';
import { ownPostLabel } from './ownPostLabel';
import { PostDetails } from './PostDetails';

const { colors, fontSizes, fontWeights } = theme;

/**
 * `label` holds what both buttons' texts share; `editLabel` follows it in the style array and so
 * replaces its colour on the purple button.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 * unit },
  name: { flex: 1, fontWeight: fontWeights.bold.numerical },
  facts: { justifyContent: 'flex-end', gap: 2 * unit },
  eye: { width: 8 * unit, height: 8 * unit },
  note: { color: colors.greyText.hex, fontSize: fontSizes.smaller.pixels },
  time: { marginLeft: 4 * unit },
  buttons: { padding: 8 * unit, paddingTop: 4 * unit },
  button: { flex: 1, minHeight: 24 * unit, borderRadius: 12 * unit },
  delete: { borderWidth: 1, borderColor: colors.textBorder.hex },
  edit: { backgroundColor: colors.quorelPurple.hex },
  label: { color: colors.secondaryText.hex, fontWeight: fontWeights.bold.numerical },
  editLabel: { color: colors.white.hex },
});

interface ConfirmDetailModalProps {
  isVisible: boolean;
  /** The member's own post. */
  meetUp: MeetUpRecord;
  /**
   * A function and not a moment, so that a later draw reads the time anew.
   */
  todayMoment: () => Dayjs;
  onClose: () => void;
}

/** The member's own post as it stands on the board, and the ways to change it or to take it down. */
export function ConfirmDetailModal({ isVisible, meetUp, todayMoment, onClose }: ConfirmDetailModalProps) {
  const dispatch = useAppDispatch();
  // The image modal's props are kept as one object, so picture and visibility change in a single
  // update.
  const [viewer, setViewer] = useState(initialConfirmImageProps);
  const { userId, gender, age, isYellowcard, postedPhoto } = meetUp;
  // Takes the address from the image flagged `main`. Without one this is undefined, and the
  // portrait gets no `imageUrl`.
  const picture = meetUp.profileImages.find(({ main }) => main)?.image.wasAccepted;

  // Nothing is deleted until the second button is pressed. Cancel has no handler, so it leaves the
  // post and the open modal as they are.
  const askToDelete = () =>
    showAlert(t('meetUp.deleteAlert.Title'), '', [
      { text: t('common.Cancel'), style: 'cancel' },
      {
        text: t('meetUp.deleteAlert.Delete'),
        style: 'destructive',
        // Closing comes first because the board mounts this modal only while there is an own post.
        // If the deletion removed it while open, the parent's flag would stay true, and the next
        // own post would open the modal by itself.
        onPress: () => {
          onClose();
          dispatch(deleteMeetUpRequested());
        },
      },
    ]);
  // Closes first, so that the modal doesn't stay open over the screen it leads to or greet the
  // member on coming back.
  const edit = () => {
    onClose();
    navigateTo(RouteName.MeetUpPost);
  };

  // An approved post gets the recruiting title, any other status its own label, and a missing view
  // count shows as 0. Without a `postedPhoto` a press on the photo does nothing, so the viewer
  // can't open empty. Closing the viewer changes `visible` alone and keeps the picture in place
  // while the modal goes away.
  return (
    <>
      <OwnCallModal
        icon={calendar}
        title={
          meetUp.status === MeetUpStatus.Approved
            ? t('meetUp.MeetByDateRecruiting')
            : ownPostLabel(meetUp.status)
        }
        isVisible={isVisible}
        onClose={onClose}
        footer={
          <View style={[styles.row, styles.buttons]}>
            <RoundButton onPress={askToDelete} style={[styles.button, styles.delete]}>
              <Text style={styles.label}>{t('meetUp.DeleteButtonLabel')}</Text>
            </RoundButton>
            <RoundButton onPress={edit} style={[styles.button, styles.edit]}>
              <Text style={[styles.label, styles.editLabel]}>{t('meetUp.EditButtonLabel')}</Text>
            </RoundButton>
          </View>
        }
      >
        <View style={styles.row}>
          <Portrait
            imageUrl={picture ? { uri: picture } : undefined}
            side={24 * unit}
            gender={gender}
            age={age}
            userId={userId}
            isYellowcard={isYellowcard}
          />
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.name}>
            {memberLine(meetUp)}
          </Text>
        </View>
        <View style={[styles.row, styles.facts]}>
          <Image source={eye} style={styles.eye} />
          <Text style={styles.note}>{String(meetUp.views ?? 0)}</Text>
          <Text style={[styles.note, styles.time]}>{timeAgo(meetUp.postedAt, todayMoment().valueOf())}</Text>
        </View>
        <PostDetails
          meetUp={meetUp}
          todayMoment={todayMoment}
          colon=":"
          onPressPhoto={() =>
            postedPhoto && setViewer({ imageSource: postedPhoto, canSave: false, visible: true })
          }
        />
      </OwnCallModal>
      <ConfirmImageModal {...viewer} onClose={() => setViewer((last) => ({ ...last, visible: false }))} />
    </>
  );
}
