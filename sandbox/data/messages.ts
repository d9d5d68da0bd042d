/*
 * Holds the messages that the app shows to travellers, with each text given in Bokmål, Nynorsk and
 * English, in that order. The objects differ in shape by collection: global messages name a type
 * and a context, while the announcement has a short and a full version of its text. Only the map
 * at the end is exported, so a new message has to be entered there under its collection and id.
 */
import { inThreeLanguages } from './configuration/inThreeLanguages';

/** Shown with trips by boat alone. */
const beEarlyAtTheQuay = {
  active: true,
  type: 'info',
  context: ['app-trip-details'],
  subtle: true,
  body: inThreeLanguages(
    'Vær på kaia senest fem minutter før båten går.',
    'Ver på kaia seinast fem minutt før båten går.',
    'Be at the quay at least five minutes before the boat leaves.',
  ),
  rules: [{ variable: 'modes', operator: 'contains', value: 'water' }],
};

/**
 * Without rules, unlike the message about the quay, so nothing here ties it to a mode of
 * transport.
 */
const stormOnTheFjord = {
  active: true,
  type: 'warning',
  context: ['app-service-disruptions'],
  title: inThreeLanguages('Fare for vind på fjorden', 'Fare for vind på fjorden', 'Wind on the fjord'),
  body: inThreeLanguages(
    'Hurtigbåten kan bli **innstilt** på kort varsel.',
    'Hurtigbåten kan bli **innstilt** på kort varsel.',
    'The express boat may be **cancelled** at short notice.',
  ),
  isDismissable: true,
};

/**
 * The summary pair is the short form and the full title and body the long one, so a change of
 * facts may concern both.
 */
const cityBikes = {
  active: true,
  summaryTitle: inThreeLanguages('Bysykkel hele året', 'Bysykkel heile året', 'City bikes all year'),
  summary: inThreeLanguages(
    'Syklene har fått piggdekk.',
    'Syklane har fått piggdekk.',
    'The bicycles have studded tyres now.',
  ),
  fullTitle: inThreeLanguages(
    'Bysyklene ruller hele året',
    'Bysyklane rullar heile året',
    'The city bikes roll all year',
  ),
  body: inThreeLanguages(
    'Du finner syklene på **kartet**. Med periodebillett er de første 30 minuttene gratis.',
    'Du finn syklane på **kartet**. Med periodebillett er dei første 30 minutta gratis.',
    'Find the bicycles on the **map**. With a period ticket the first 30 minutes are free.',
  ),
  isDismissable: true,
  actionButton: { actionType: 'bottom_sheet', label: inThreeLanguages('Les mer', 'Les meir', 'Read more') },
};

/** What the operator tells travellers in the app, by collection and id. */
export const messages: Record<string, object> = {
  'globalMessagesV2/be-early-at-the-quay': beEarlyAtTheQuay,
  'globalMessagesV2/storm-on-the-fjord': stormOnTheFjord,
  'announcementsV2/city-bikes': cityBikes,
};
