import {
  createContext,
  useMemo,
  useState,
  type ComponentRef,
  type ReactElement,
  type ReactNode,
  type Ref,
} from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { RefreshControl } from '@/components/RefreshControl/RefreshControl';

interface Refreshing {
  /** Registers what a pull refreshes; returns what removes it. */
  addOnRefreshListener?: (listener: () => void) => () => void;
  setRefreshing?: (refreshing: boolean) => void;
}

export const VirtualizedScrollViewContext = createContext<Refreshing>({});

export interface VirtualizedScrollViewProps extends Omit<ScrollViewProps, 'refreshControl'> {
  children: ReactNode;
  /** Takes the place of the built-in control. */
  refreshControl?: ReactElement<{ refreshing: boolean }>;
  ref?: Ref<ComponentRef<typeof ScrollView>>;
}

/**
 * A screen of several short parts that one pull refreshes. A long list doesn't belong in here: it would
 * mount every row. Make what stands above it the list's header instead.
 */
export function VirtualizedScrollView({
  children,
  refreshControl,
  ref,
  ...props
}: VirtualizedScrollViewProps) {
  const [isRefreshing, setRefreshing] = useState(false);
  const [listeners] = useState(() => new Set<() => void>());
  const context = useMemo(
    () => ({
      setRefreshing,
      addOnRefreshListener: (listener: () => void) => {
        listeners.add(listener);
        return () => void listeners.delete(listener);
      },
    }),
    [listeners],
  );
  return (
    <VirtualizedScrollViewContext value={context}>
      <ScrollView
        {...props}
        ref={ref}
        refreshControl={
          refreshControl ?? (
            <RefreshControl
              refreshing={isRefreshing}
              onRefresh={() => listeners.forEach((listener) => listener())}
            />
          )
        }
      >
        {children}
      </ScrollView>
    </VirtualizedScrollViewContext>
  );
}
