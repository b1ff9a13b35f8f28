/**
 * Which tables there are beside the English one, which is part of the game. A table is fetched when its language is
 * chosen; what it lacks is shown in English.
 */
import type { TextTable } from '../game/platform/i18n';

export const otherTables: Readonly<Record<string, (() => Promise<TextTable>) | undefined>> = {};
