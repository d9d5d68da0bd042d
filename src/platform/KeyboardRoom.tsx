import { useEffect, useState } from 'react';
import { Keyboard, KeyboardAvoidingView, Platform, type ViewProps } from 'react-native';

/**
 * Keeps its content above the keyboard. On a screen that reaches below Android's own bars, React Native's view
 * would leave room for these once the keyboard has closed.
 */
export function KeyboardRoom(props: ViewProps) {
  const [isOpen, setIsOpen] = useState(() => Keyboard.isVisible());
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setIsOpen(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsOpen(false)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return <KeyboardAvoidingView {...props} behavior="padding" enabled={isOpen || Platform.OS !== 'android'} />;
}
