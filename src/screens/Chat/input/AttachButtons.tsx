import { View, type ImageSourcePropType } from 'react-native';

import calendarWithClock from '@assets/icons/calendar/calendar_with_clock.webp';
import calendar from '@assets/icons/chat/calendar.webp';
import camera from '@assets/icons/chat/chat-camera-icon.webp';
import template from '@assets/icons/chat/chat-message-template.webp';
import album from '@assets/icons/chat/chat-photo-icon.webp';

import { Image } from '@/components/Image/Image';
import { openCamera, openImagePicker, type OnPicked } from '@/components/imagePicker/imagePicker';
import { Pressable } from '@/components/Pressable/Pressable';
import { PressGuard } from '@/components/PressGuard/PressGuard';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';

import { inputStyles as styles } from './inputStyles';
import { useArrangeDate } from '../useArrangeDate';

interface ItemProps {
  icon: ImageSourcePropType;
  label: string;
  onPress: () => void;
  testID?: string;
}

const Item = ({ icon, label, onPress, testID }: ItemProps) => (
  <Pressable onPress={onPress} testID={testID} style={styles.attachItem}>
    <Image source={icon} resizeMode="contain" style={styles.attachIcon} />
    <Text style={styles.attachLabel}>{label}</Text>
  </Pressable>
);

export function CalendarButton({ withLabel = false }: { withLabel?: boolean }) {
  const { arrange, offer } = useArrangeDate();
  const label = t('chat.Calendar');
  return (
    <>
      {withLabel ? (
        <Item icon={calendar} label={label} onPress={arrange} />
      ) : (
        <Pressable accessibilityLabel={label} onPress={arrange} testID="CalendarButton" style={styles.button}>
          <Image source={calendarWithClock} resizeMode="contain" style={styles.icon} />
        </Pressable>
      )}
      {offer}
    </>
  );
}

interface AttachButtonsProps {
  onPicked: OnPicked;
  /** Where the calendar has no place beside the input. */
  hasCalendar: boolean;
}

/** What else can go into the room. */
export const AttachButtons = ({ onPicked, hasCalendar }: AttachButtonsProps) => (
  <View style={styles.attachRow}>
    <Item
      icon={album}
      label={t('chat.Album')}
      onPress={() => void openImagePicker(onPicked, true)}
      testID="ImagePickerButton"
    />
    <Item
      icon={camera}
      label={t('chat.Camera')}
      onPress={() => void openCamera(onPicked, true)}
      testID="TakePhotoButton"
    />
    <Item
      icon={template}
      label={t('chat.Template')}
      onPress={() => navigateTo(RouteName.MessageTemplate, { type: 'edit_and_insert' })}
      testID="MessageTemplateButton"
    />
    {hasCalendar && <CalendarButton withLabel />}
    {/* They come where the button lay that shows them: pressed twice, it would open the album. */}
    <PressGuard />
  </View>
);
