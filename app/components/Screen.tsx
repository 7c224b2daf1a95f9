import { useNavigation } from '@react-navigation/native';
import { createContext, type ReactNode, useContext, useEffect, useRef } from 'react';
import { Keyboard, Platform, StyleSheet, View } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import { getNetworkError, getServerError, setNetworkError, setServerError } from '@/api/failures';
import { NetworkErrorScreen } from './errors/NetworkErrorScreen';

interface Props {
  color?: string;
  top?: boolean;
  bottom?: boolean;
  noSafeArea?: boolean;
  /** The screen shows a lost connection in its own way. */
  shouldNotBlockOnError?: boolean;
  children?: ReactNode;
}

/** Whether a tab bar shows below. Its measured height comes a moment late: screens would jump. */
export const IsAboveTabBar = createContext(false);

/** Calls back when a flag turns on; one that is on from the start has been dealt with by another screen. */
function useTurnedOn(flag: boolean | null, react: () => void) {
  const before = useRef(flag);
  useEffect(() => {
    if (flag && !before.current) react();
    before.current = flag;
  });
}

/** The frame of nearly every screen: it keeps the content in the safe area and shows the app-wide failures. */
export function Screen({ color, top, bottom, noSafeArea, shouldNotBlockOnError, children }: Props) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const serverError = useSelector(getServerError);
  const networkError = useSelector(getNetworkError);
  const isAboveTabBar = useContext(IsAboveTabBar);

  useEffect(() => {
    const ends = [
      navigation.addListener('focus', () => {
        dispatch(setNetworkError(false));
        dispatch(setServerError(false));
      }),
      navigation.addListener('blur', () => {
        // In a browser a field of the next screen has the focus by now.
        if (Platform.OS !== 'web') Keyboard.dismiss();
      }),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [navigation, dispatch]);

  useTurnedOn(serverError, () => navigation.navigate('ServerErrorScreen'));
  // The screens below the one in front stay as they are: it may have its own way to say this.
  useTurnedOn(networkError, () => {
    if (!shouldNotBlockOnError && navigation.isFocused()) navigation.navigate('NetworkErrorScreen');
  });

  const isBlocked = Boolean(networkError) && !shouldNotBlockOnError;

  const edges: Edge[] = ['left', 'right'];
  if (top) edges.push('top');
  // Where it shows, the tab bar is what ends at the edge.
  if ((bottom || !noSafeArea) && !isAboveTabBar) edges.push('bottom');
  return (
    <>
      <SafeAreaView
        edges={edges}
        style={{ flex: 1, backgroundColor: color }}
        importantForAccessibility={isBlocked ? 'no-hide-descendants' : 'auto'}
      >
        {children}
      </SafeAreaView>
      {isBlocked && (
        // Over the content, not in its place: what was typed there is still wanted.
        <View style={StyleSheet.absoluteFill} accessibilityViewIsModal>
          <NetworkErrorScreen />
        </View>
      )}
    </>
  );
}
