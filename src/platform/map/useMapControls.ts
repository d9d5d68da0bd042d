import {
  AttributionControl,
  type IControl,
  type Map as MapLibreMap,
  NavigationControl,
  ScaleControl,
} from 'maplibre-gl';
import { type RefObject, useEffect, useRef } from 'react';
import type { NativeProps } from './types';

type Place = Partial<Record<'top' | 'right' | 'bottom' | 'left', number>>;

/** On the phone the vendor's logo stands there, which the browser's map does not have. */
const LOGO_WIDTH = 88;

/** The compass, the scale and the map's sources, where the screen wants them. */
export function useMapControls(mapRef: RefObject<MapLibreMap>, props: NativeProps<'MapView'>) {
  const { compassEnabled, scaleBarEnabled = true, attributionEnabled = true } = props;
  const { left, ...attributionPlace }: Place = { bottom: 0, left: LOGO_WIDTH, ...props.attributionPosition };
  const beside = left === undefined ? {} : { left: Math.max(0, left - LOGO_WIDTH) };
  useControl(mapRef, compassEnabled, props.compassPosition, createCompass);
  useControl(mapRef, scaleBarEnabled, props.scaleBarPosition, createScaleBar);
  useControl(mapRef, attributionEnabled, { ...attributionPlace, ...beside }, createAttribution);
}

type CreateControl = () => IControl;
const createScaleBar: CreateControl = () => new ScaleControl({});

/** Shows only while the map is turned: north is up otherwise. */
const createCompass: CreateControl = () => {
  const compass = new NavigationControl({ showZoom: false });
  return {
    onAdd(map) {
      const element = compass.onAdd(map);
      const update = () => {
        element.style.display = map.getBearing() === 0 ? 'none' : '';
      };
      map.on('rotate', update);
      update();
      return element;
    },
    onRemove: (_map) => compass.onRemove(),
  };
};

/** Folded up, as on the phone. */
const createAttribution: CreateControl = () => {
  const attribution = new AttributionControl({ compact: true });
  return {
    onAdd(map) {
      const element = attribution.onAdd(map);
      element.style.opacity = '0.7';
      map.once('idle', () => {
        element.removeAttribute('open');
        element.classList.remove('maplibregl-compact-show');
      });
      return element;
    },
    onRemove: () => attribution.onRemove(),
  };
};

/** Puts a control at a place of its own, where MapLibre only knows the four corners. */
function useControl(
  mapRef: RefObject<MapLibreMap>,
  isEnabled: boolean | undefined,
  position: object = { bottom: 0, right: 0 },
  create: CreateControl,
) {
  const place = JSON.stringify(position);
  const boxRef = useRef<HTMLDivElement>(undefined);
  useEffect(() => {
    if (!isEnabled) return;
    const map = mapRef.current;
    const control = create();
    const box = document.createElement('div');
    boxRef.current = box;
    const element = control.onAdd(map);
    element.style.margin = '0';
    box.append(element);
    map.getContainer().append(box);
    return () => {
      control.onRemove(map);
      box.remove();
    };
  }, [mapRef, isEnabled, create]);

  useEffect(() => {
    const sides = Object.entries(JSON.parse(place)).map(([side, distance]) => `${side}: ${distance}px`);
    if (boxRef.current) boxRef.current.style.cssText = `position: absolute; z-index: 2; ${sides.join('; ')}`;
  }, [isEnabled, place]);
}
