import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { AboveWindow } from './AboveWindow';
import { useRestoreFocus } from './keyboardFocus';
import {
  IsPageCoveredContext,
  type OverlayEntry,
  OverlayLayerContext,
  useOverlayLayer,
} from './layer';
import { INERT_PROPS } from './inertProps';
import { OverlayFrame } from './OverlayFrame';

const isShown = ({ isCovered, isLeaving }: OverlayEntry) => !isCovered && !isLeaving;

/** From back to front. What comes while an error is read or work is running waits out of sight until that is over. */
function arrange(entries: readonly OverlayEntry[]): OverlayEntry[] {
  const firstOnTop = entries.findIndex(entry => entry.isOnTop && isShown(entry));
  const others = entries.flatMap((entry, position) => {
    const isWaiting = firstOnTop >= 0 && position > firstOnTop;
    return entry.isOnTop ? [] : { ...entry, isCovered: entry.isCovered || isWaiting };
  });
  return [...others, ...entries.filter(entry => entry.isOnTop)];
}

/** The whole window: the screens, and above them whatever covers them. */
export function WindowView({ children }: { children: ReactNode }) {
  const { entries, layer } = useOverlayLayer();
  const inOrder = arrange(entries);
  const top = inOrder.findLast(isShown);
  const isPageCovered = top !== undefined;
  useRestoreFocus(isPageCovered);
  return (
    <OverlayLayerContext value={layer}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <View role="main" style={styles.window}>
          <View style={styles.window} {...(isPageCovered && INERT_PROPS)}>
            <IsPageCoveredContext value={isPageCovered}>{children}</IsPageCoveredContext>
          </View>
          {inOrder.length > 0 && (
            <AboveWindow isCoveringApp={isPageCovered}>
              {inOrder.map(({ id, content, onBackKey, isCovered, isLeaving }) => (
                <OverlayFrame
                  key={id}
                  onBackKey={onBackKey}
                  isCovered={isCovered}
                  isLeaving={isLeaving}
                  isInFront={id === top?.id}
                >
                  {content}
                </OverlayFrame>
              ))}
            </AboveWindow>
          )}
        </View>
      </SafeAreaProvider>
    </OverlayLayerContext>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
