/** Sheets, lists, tabs and members' rows that screens of many features share; loaded as in `kit.ts`. */
export { BottomPopUpModule } from '@/components/BottomPopUpModule/BottomPopUpModule';
export { CircleIcon } from '@/components/CircleIcon/CircleIcon';
export { CompletionToast } from '@/components/CompletionToast/CompletionToast';
export { RangePicker } from '@/components/RangePicker/RangePicker';
export { SearchTextInput } from '@/components/SearchTextInput/SearchTextInput';
export { SelectableList } from '@/components/SelectableList/SelectableList';
export { SettingsOption } from '@/components/SettingsOption/SettingsOption';

export { CommonUserListCell } from './CommonUserListCell/CommonUserListCell';
export { TabBarLayout } from './TabBarLabel/layout';
export { TabBarBottomLabel, TabBarBottomLineLabel, TabBarLabel } from './TabBarLabel/TabBarLabels';
export { ToYouNotification } from './ToYouNotification/ToYouNotification';
export { UserProfile } from './UserProfile/UserProfile';
