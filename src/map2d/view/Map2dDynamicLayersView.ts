import { LAYER_FOG, LAYER_UNITS } from '../layers.ts';
import { Map2dLayerView } from './Map2dLayerView.ts';
import type { Map2dView } from './Map2dView.ts';

/** What changes while the game runs: units and fog, drawn in one order. */
export class Map2dDynamicLayersView extends Map2dLayerView {
  constructor(mapView: Map2dView) {
    super(mapView, [LAYER_UNITS, LAYER_FOG]);
  }
}
