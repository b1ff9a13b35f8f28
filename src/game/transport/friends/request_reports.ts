/**
 * The game server must be told what the host network has delivered to a friend, or the friend waits for a life that
 * never arrives. Each report is kept on this device until the server has accepted it; lost ones are sent by the next
 * page, with the same id, so that they count once.
 */
import { getCurrentPlayer } from '../../models/player/current_player';
import { readList, writeJson } from '../../models/storage/json_record';
import { type AppRequestRecord, endpoints } from '../server/endpoints';
import { newRequestId } from '../server/request_client';

const storageKey = 'unreportedRequests';
const mostKept = 100;

interface Report {
  readonly id: string;
  /** Several players may share a computer. */
  readonly playerId?: string | number | undefined;
  readonly request: AppRequestRecord;
}

const readAll = () => readList<Report>(storageKey);

function send({ id, request }: Report, options: { background?: boolean } = {}): void {
  endpoints.createAppRequest(
    request,
    (end) => {
      if ('failure' in end) return;
      writeJson(
        storageKey,
        readAll().filter((report) => report.id !== id),
      );
    },
    { ...options, id },
  );
}

export function reportRequest(request: AppRequestRecord): void {
  const report: Report = { id: newRequestId(), playerId: getCurrentPlayer().id, request };
  writeJson(storageKey, [...readAll(), report].slice(-mostKept));
  send(report);
}

/** Called when a page starts. */
export function resumeRequestReports(): void {
  const { id: playerId } = getCurrentPlayer();
  for (const report of readAll()) if (report.playerId === playerId) send(report, { background: true });
}
