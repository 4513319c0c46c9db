/** The hooks and helpers that screens share. Each is loaded when it is first used, as in `kit.ts`. */
export { getDefaultAvatarIcon } from '@/components/DefaultAvatar/getDefaultAvatarIcon';
export { focusOnInput } from '@/components/focusOnInput';
export {
  openCamera,
  openImagePicker,
  openImagePickerActionSheet,
} from '@/components/imagePicker/imagePicker';
export { isStorybook } from '@/components/isStorybook';
export { SkeletonPlaceholder } from '@/components/SkeletonPlaceholder/SkeletonPlaceholder';
export { useScrollState } from '@/components/useScrollState';
export { I18nProvider } from '@/localization/I18nProvider';
export { t } from '@/localization/translate';
export { Layout } from '@/theme/layout';

export { getHeaderButtonLeft } from './HeaderButtons/HeaderButtonLeft';
export { getHeaderButtonRight } from './HeaderButtons/HeaderButtonRight';
export { useDisableHTTPErrorAlerts } from './hooks/useDisableHTTPErrorAlerts';
export { useIsLoggedIn } from './hooks/useIsLoggedIn';
export { getHeaderTitle } from './StackHeader/headerBuilders';
