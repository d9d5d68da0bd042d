/*
 * Presses a benefit's button and follows the change of filter to both its ends: the callback and
 * the local storage. The saved filter covers one form factor of the benefit and lacks the other,
 * so the test sees an entry extended and an entry created.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { MobilityOperator } from '@/core/configuration/types';
import type { GivenBenefit } from '@/domain/mobility/types';
import { renderScreen } from '@/testing/renderScreen';
import { MobilityBenefitsActionSectionItem } from './MobilityBenefitsActionSectionItem';

/**
 * Good for two form factors, though its tile is named after the first, the bicycle.
 */
const benefit: GivenBenefit = {
  id: 'free-use',
  operatorId: 'b',
  formFactors: ['BICYCLE', 'CAR'],
  descriptionWhenActive: [],
  descriptionWhenNotActive: [],
  ticketDescription: [{ lang: 'nob', value: '30 minutter er inkludert' }],
  callToAction: { url: '' },
};

/**
 * More operators than the benefit concerns: c must not turn up in the result.
 */
const mobilityOperators = ['a', 'b', 'c'].map((id): MobilityOperator => ({
  id,
  name: id,
  showInApp: true,
  formFactors: ['BICYCLE', 'CAR'],
  benefits: [],
  isDeepIntegrationEnabled: false,
}));

test('leads to a map that also shows the operator from now on', async () => {
  const scooters = { showAll: true, operators: [] };
  // SCOOTER is outside the benefit and must come through unchanged. CAR is left out on purpose of
  // the saved filter.
  const filter = { mobility: { SCOOTER: scooters, BICYCLE: { showAll: false, operators: ['a'] } } };
  localStorage.setItem('@ORV_user_map_filters', JSON.stringify(filter));
  const onNavigateToMap = vi.fn();
  renderScreen(<MobilityBenefitsActionSectionItem benefits={[benefit]} onNavigateToMap={onNavigateToMap} />, {
    configuration: { mobilityOperators },
  });

  // The label joins name and description with a pause, and the pattern accepts whatever white
  // space that consists of.
  fireEvent.click(screen.getByRole('button', { name: /Sykkel\s+30 minutter er inkludert/ }));
  // The filter is read and saved asynchronously, so the callback comes some time after the click.
  await waitFor(() => expect(onNavigateToMap).toHaveBeenCalledOnce());
  const changed = {
    mobility: {
      SCOOTER: scooters,
      BICYCLE: { showAll: false, operators: ['a', 'b'] },
      CAR: { showAll: false, operators: ['b'] },
    },
  };
  expect(onNavigateToMap).toHaveBeenCalledWith(changed);
  expect(JSON.parse(localStorage.getItem('@ORV_user_map_filters')!)).toEqual(changed);
});
