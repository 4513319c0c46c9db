/**
 * All components that screens share, under one roof. Each is loaded when it is first used (see
 * babel.config.js), yet a bundle that holds this file holds them all: the client's own screens import by file.
 */
export { View as SearchResultWrapper } from 'react-native';

export { IncomeCertificationIcon, VipIcon } from '@/components/BadgeIcon/BadgeIcon';
export { BannerImageButton } from '@/components/BannerImageButton/BannerImageButton';
export { BorderlessTag } from '@/components/BorderlessTag/BorderlessTag';
export { BottomBarIcon } from '@/components/BottomBarIcon/BottomBarIcon';
export { BottomIndicator } from '@/components/BottomIndicator/BottomIndicator';
export { ButtonWithIcon } from '@/components/ButtonWithIcon/ButtonWithIcon';
export { ButtonWithIconAndText } from '@/components/ButtonWithIconAndText/ButtonWithIconAndText';
export { CarouselPagination } from '@/components/CarouselPagination/CarouselPagination';
export { Circle } from '@/components/Circle/Circle';
export { CommonAlert } from '@/components/CommonAlert/CommonAlert';
export { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
export { DateTimePicker } from '@/components/DateTimePicker/DateTimePicker';
export { FadeInView } from '@/components/FadeInView/FadeInView';
export { FilterGoldMemberBadge } from '@/components/FilterGoldMemberBadge/FilterGoldMemberBadge';
export { FooterActivityIndicator } from '@/components/FooterActivityIndicator/FooterActivityIndicator';
export { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
export { Input } from '@/components/Input/Input';
export { InputWithoutBorder } from '@/components/InputWithoutBorder/InputWithoutBorder';
export { LikeButton } from '@/components/LikeButton/LikeButton';
export { LinkText } from '@/components/LinkText/LinkText';
export { MenuButton } from '@/components/MenuButton/MenuButton';
export { ModalImage } from '@/components/ModalImage/ModalImage';
export { MyMenuButton } from '@/components/MyMenuButton/MyMenuButton';
export { NavigationHeaderIcon } from '@/components/NavigationHeaderIcon/NavigationHeaderIcon';
export { NextButton } from '@/components/NextButton/NextButton';
export { OnlineDot } from '@/components/OnlineDot/OnlineDot';
export { OnlineStatusLabel } from '@/components/OnlineStatusLabel/OnlineStatusLabel';
export { PictureExampleIconWithText } from '@/components/PictureExampleIconWithText/PictureExampleIconWithText';
export { Portrait } from '@/components/ProfileImage/Portrait';
export { ProfileImage } from '@/components/ProfileImage/ProfileImage';
export { RoundButton, RoundButton as FloatingButton } from '@/components/RoundButton/RoundButton';
export { Tag } from '@/components/Tag/Tag';
export { Text } from '@/components/Text/Text';
export { TextButton } from '@/components/TextButton/TextButton';
export { ToggleSwitcher } from '@/components/ToggleSwitcher/ToggleSwitcher';

export { WebView } from './WebView/WebView';
