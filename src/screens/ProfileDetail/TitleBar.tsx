import { useImperativeHandle, useState, type Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { StyledTitle, StyledTitleBar } from './styles';

export interface TitleBarHandle {
  show: (isShown: boolean) => void;
}

interface TitleBarProps {
  ref: Ref<TitleBarHandle>;
  name?: string | null;
}

/** Whose profile it is, once the photo is out of sight. Alone in being drawn when that changes. */
export function TitleBar({ ref, name }: TitleBarProps) {
  const { top } = useSafeAreaInsets();
  const [isShown, show] = useState(false);
  useImperativeHandle(ref, () => ({ show }), []);
  if (!isShown) return null;
  return (
    <StyledTitleBar $top={top} duration={120}>
      <StyledTitle numberOfLines={1}>{name}</StyledTitle>
    </StyledTitleBar>
  );
}
