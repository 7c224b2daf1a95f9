import type { BrandConfigurations, FareOption } from '@/api/types/offers';
import { IconNames } from '@/config/icons';
import { fareOptionIcons } from './fareOptionIcons';

/** One line of what a fare family includes. */
export interface FareConditionRow {
  iconName: string;
  enabled: boolean;
  details?: string;
  fareName: string;
  fareId: string;
  priority: number;
}

/** One record a brand, with the brand's code as its only key. */
type MappedBrandConfiguration = Record<string, FareConditionRow[]>;

const glyphs: Readonly<Record<string, string>> = IconNames;

function mapFareOption(fareId: string, option: FareOption): FareConditionRow {
  const { icon, enabled, detail, includedDefaultText, nonIncludedDefaultText, fareName, priority } = option;
  return {
    // Some names of the editors are also names of ours, for another glyph: theirs goes first.
    iconName: fareOptionIcons[icon] ?? glyphs[icon] ?? icon,
    enabled: enabled || false,
    details: detail || (enabled ? includedDefaultText : nonIncludedDefaultText),
    fareName: fareName ?? '',
    fareId,
    priority: Number.parseInt(String(priority), 10) || 0,
  };
}

/** What each brand includes, in the editors' order. */
export const mapBrandConfigurations = (configurations: BrandConfigurations): MappedBrandConfiguration[] =>
  Object.entries(configurations).map(([brandCode, configuration]) => ({
    [brandCode]: Object.entries(configuration?.fareOptionConfiguration ?? {})
      .flatMap(([fareId, option]) => (option ? mapFareOption(fareId, option) : []))
      .sort((a, b) => a.priority - b.priority),
  }));

const noRows: FareConditionRow[] = [];

export const getFareConditionsObjectByBrandId = (
  configurations?: readonly MappedBrandConfiguration[] | null,
  brandCode?: string | null,
): FareConditionRow[] =>
  (brandCode && configurations?.find((configuration) => configuration[brandCode])?.[brandCode]) || noRows;
