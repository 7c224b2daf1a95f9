/*
 * Maps each special service code listed here to a complete Spanish sentence saying that check-in
 * is refused for that passenger; it is exported on its own and is not spread into
 * spanishDictionary.
 */
import type { ForbiddenSSR } from '../checkInErrorKeys';

/**
 * Takes the passenger phrase with its article, since nothing is inserted before it.
 */
const refusal = (who: string) => `No se puede realizar el check-in de ${who}`;
/**
 * Built once and shared by every wheelchair code below, so their wording cannot drift apart.
 */
const wheelchair = refusal('un pasajero con silla de ruedas');

/**
 * Record ties the keys to ForbiddenSSR, so a union member left without a text fails type checking.
 */
export const forbiddenServiceTexts: Record<ForbiddenSSR, string> = {
  UMNR: refusal('un menor sin acompañante'),
  BLND: refusal('un pasajero ciego'),
  DEAF: refusal('un pasajero con discapacidad auditiva'),
  BSCT: refusal('un pasajero con servicio de cuna'),
  CBBG: refusal('un pasajero con equipaje voluminoso'),
  CKIN: refusal('un pasajero con servicio de check-in'),
  DEPA: refusal('un pasajero con servicio de desembarque'),
  DEPU: refusal('un pasajero con servicio de embarque'),
  DPNA: refusal('un pasajero con discapacidad intelectual CEA'),
  EXST: refusal('un pasajero con servicio de asiento extra'),
  MAAS: refusal('un pasajero con servicio de asistencia especial'),
  MEDA: refusal('un pasajero con servicio de asistencia médica'),
  PETC: refusal('un pasajero con servicio de mascota'),
  STCR: refusal('un pasajero con servicio de camilla'),
  TWOV: refusal('un pasajero en tránsito sin visa'),
  WCBD: wheelchair,
  WCHR: wheelchair,
  WCHS: wheelchair,
  WCHC: wheelchair,
  WCOB: wheelchair,
  WCOG: wheelchair,
  WEAP: refusal('un pasajero con servicio de armas'),
  WMDR: wheelchair,
  WCMP: wheelchair,
  XBAG: refusal('un pasajero con equipaje extra'),
};
