import { type ComponentType, type ElementType, type ReactElement, createElement } from 'react';
import {
  ScrollView,
  StyleSheet,
  Switch,
  Text,
  TextInput,
  TouchableWithoutFeedback,
  View,
} from 'react-native';
import jsxDevRuntime from 'react/jsx-dev-runtime';
import jsxRuntime from 'react/jsx-runtime';

interface LabelledProps {
  testID: string;
}

type Draw = (type: ElementType, props: Partial<LabelledProps>, ...rest: unknown[]) => ReactElement;

// The element itself is made by `createElement`, which no label is added to.

const withLabelBeside = (kind: ElementType) => (props: LabelledProps) => (
  <>
    <Label text={props.testID} />
    {createElement(kind, props)}
  </>
);

const withLabelAround = (kind: ElementType) => (props: LabelledProps) => (
  <View style={styles.frame}>
    <Label text={props.testID} />
    {createElement(kind, props)}
  </View>
);

const Label = ({ text }: { text: string }) => (
  <View pointerEvents="none" style={styles.place}>
    <Text style={styles.label}>{text}</Text>
  </View>
);

const labelledKinds = new Map<ElementType, ComponentType<LabelledProps>>([
  [TouchableWithoutFeedback, withLabelBeside(TouchableWithoutFeedback)],
  [View, withLabelAround(View)],
  [ScrollView, withLabelAround(ScrollView)],
  [Switch, withLabelBeside(Switch)],
  [TextInput, withLabelBeside(TextInput)],
  [Text, withLabelBeside(Text)],
]);

let restoreSteps: (() => void)[] = [];

/** Writes its test id on each element that has one. Elements follow when they are next drawn. */
export function setTestIdLabels(
  isOn: boolean,
  // What all elements are made by, in a finished app and in development.
  runtimes: object[] = [jsxRuntime, jsxDevRuntime],
) {
  if (isOn === restoreSteps.length > 0) return;
  restoreSteps.forEach((restore) => restore());
  restoreSteps = isOn ? (runtimes as Record<string, Draw>[]).flatMap(labelElements) : [];
}

const labelElements = (runtime: Record<string, Draw>) =>
  ['jsx', 'jsxs', 'jsxDEV']
    .filter((name) => runtime[name])
    .map((name) => {
      const draw = runtime[name]!;
      runtime[name] = (type, props, ...rest) =>
        draw((props.testID && labelledKinds.get(type)) || type, props, ...rest);
      return () => {
        runtime[name] = draw;
      };
    });

const styles = StyleSheet.create({
  frame: { borderWidth: 0.5, borderColor: 'red', zIndex: 1000 },
  place: { position: 'absolute', top: -5, left: 0, zIndex: 1000 },
  label: { fontSize: 12, color: 'black', backgroundColor: 'red', padding: 2 },
});
