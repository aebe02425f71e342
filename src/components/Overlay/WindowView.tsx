import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { AboveWindow } from './AboveWindow';
import { useReturnedFocus } from './keyboardFocus';
import { OverlayLayerContext, useOverlayLayer } from './layer';
import { OUT_OF_REACH } from './outOfReach';
import { OverlayFrame } from './OverlayFrame';

/** The whole window: the screens, and above them whatever covers them. */
export function WindowView({ children }: { children: ReactNode }) {
  const { entries, layer } = useOverlayLayer();
  const inOrder = [
    ...entries.filter(entry => !entry.isOnTop),
    ...entries.filter(entry => entry.isOnTop),
  ];
  const top = inOrder.findLast(entry => !entry.isCovered && !entry.isLeaving);
  useReturnedFocus(top !== undefined);
  return (
    <OverlayLayerContext value={layer}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <View role="main" style={styles.window}>
          <View style={styles.window} {...(top && OUT_OF_REACH)}>
            {children}
          </View>
          {inOrder.length > 0 && (
            <AboveWindow>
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
