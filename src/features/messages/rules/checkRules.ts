import { onlyUniques } from '@/core/utils/onlyUniques';

export enum RuleOperator {
  equalTo = 'equalTo',
  notEqualTo = 'notEqualTo',
  greaterThan = 'greaterThan',
  lessThan = 'lessThan',
  greaterThanOrEqualTo = 'greaterThanOrEqualTo',
  lessThanOrEqualTo = 'lessThanOrEqualTo',
  contains = 'contains',
  notContains = 'notContains',
  onlyContains = 'onlyContains',
}

type RuleValue = string | number | boolean | null;

/** What a published message asks of the place where it would show. */
export interface Rule {
  variable: string;
  operator: RuleOperator;
  value: RuleValue;
  /** Of the rules in a group one is enough. */
  groupId?: string;
}

/** What a screen tells of itself, for the rules of the messages on it. */
export type RuleVariables = Record<string, RuleValue | readonly RuleValue[] | undefined>;

type Variable = Exclude<RuleVariables[string], undefined>;
type Check = (variable: Variable, value: RuleValue) => boolean;

/** Whether all rules outside groups hold, and one rule of each group. */
export function checkRules(rules: readonly Rule[], variables: RuleVariables) {
  const holds = (rule: Rule) => checkRule(rule, variables);
  const isGrouped = ({ groupId }: Rule) => !!groupId;
  const groupIds = rules
    .filter(isGrouped)
    .map(({ groupId }) => groupId)
    .filter(onlyUniques);
  return (
    rules.filter((rule) => !isGrouped(rule)).every(holds) &&
    groupIds.every((id) => rules.some((rule) => rule.groupId === id && holds(rule)))
  );
}

/** A rule about something that the screen doesn't tell never holds. */
function checkRule({ variable, operator, value }: Rule, variables: RuleVariables) {
  const found = variables[variable];
  return found !== undefined && checks[operator](found, value);
}

const forSingle =
  (check: (variable: RuleValue, value: RuleValue) => boolean): Check =>
  (variable, value) =>
    !isList(variable) && check(variable, value);

const forList =
  (check: (variable: readonly RuleValue[], value: RuleValue) => boolean): Check =>
  (variable, value) =>
    isList(variable) && check(variable, value);

/** Two texts are in the order of their letters; a text beside a number counts as a number. */
const forOrdered =
  (check: (variable: string | number, value: string | number) => boolean): Check =>
  (variable, value) =>
    isOrdered(variable) && isOrdered(value) && check(variable, value);

const checks: Record<RuleOperator, Check> = {
  equalTo: forSingle((variable, value) => variable === value),
  notEqualTo: forSingle((variable, value) => variable !== value),
  greaterThan: forOrdered((variable, value) => variable > value),
  lessThan: forOrdered((variable, value) => variable < value),
  greaterThanOrEqualTo: forOrdered((variable, value) => variable >= value),
  lessThanOrEqualTo: forOrdered((variable, value) => variable <= value),
  contains: forList((variable, value) => variable.includes(value)),
  notContains: forList((variable, value) => !variable.includes(value)),
  onlyContains: forList((variable, value) => variable.every((element) => element === value)),
};

const isList = (variable: Variable): variable is readonly RuleValue[] => Array.isArray(variable);

const isOrdered = (value: Variable): value is string | number =>
  typeof value === 'string' || typeof value === 'number';
