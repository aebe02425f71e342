import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useState } from 'react';

import { BottomTabIcon, BottomTabText, OfflineModal } from '@/components';
import { setSelectedTab } from '@/domain/common';
import { useConnectivity } from '@/domain/device';
import { useLocalization } from '@/localization';

import { ScreenLayer } from './ScreenLayer';
import { getFirstTab, getTabItems } from './tabs';

const Tab = createBottomTabNavigator();

export function BottomTabNavigator() {
  const { localize } = useLocalization();
  const { isNetworkConnected } = useConnectivity();
  const [isOfflineModalShown, setIsOfflineModalShown] = useState(false);
  if (isNetworkConnected && isOfflineModalShown) setIsOfflineModalShown(false);

  const items = getTabItems();
  return (
    <>
      <Tab.Navigator
        initialRouteName={getFirstTab()}
        screenOptions={{ headerShown: false }}
        screenLayout={({ children }) => <ScreenLayer>{children}</ScreenLayer>}
      >
        {items.map((item, index) => {
          const label = localize(item.label);
          return (
            <Tab.Screen
              key={item.routeName}
              name={item.routeName}
              getComponent={item.getComponent}
              options={{
                tabBarLabel: ({ focused }) => <BottomTabText text={label} focused={focused} />,
                tabBarAccessibilityLabel: localize('bottomNavigation.accessibilityTabCount', {
                  tabName: item.accessibilityLabel ? localize(item.accessibilityLabel) : label,
                  tabIndex: index + 1,
                  tabTotal: items.length,
                }),
                tabBarIcon: ({ focused }) => (
                  <BottomTabIcon
                    icon={focused ? item.activeIcon : item.inactiveIcon}
                    focused={focused}
                  />
                ),
              }}
              listeners={{
                focus: () => setSelectedTab(item.routeName),
                tabPress(event) {
                  if (isNetworkConnected) return;
                  event.preventDefault();
                  setIsOfflineModalShown(true);
                },
              }}
            />
          );
        })}
      </Tab.Navigator>
      {isOfflineModalShown && (
        <OfflineModal onPrimaryButtonPress={() => setIsOfflineModalShown(false)} />
      )}
    </>
  );
}
