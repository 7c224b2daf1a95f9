/** What a payer is to the tax office. */
export const CATEGORY_OPTIONS = [
  { code: 'CUIT', name: 'CUIT', needsNumber: true },
  { code: 'CUITE', name: 'CUIT Empresa', needsNumber: true },
  { code: 'CUIL', name: 'CUIL', needsNumber: true },
  { code: 'CDI', name: 'CDI', needsNumber: true },
  { code: 'NR', name: 'No residente', needsNumber: false },
] as const;

/** Also while no category is chosen. */
export const doesCategoryNeedNumber = (code?: string): boolean =>
  CATEGORY_OPTIONS.find((category) => category.code === code)?.needsNumber ?? true;
