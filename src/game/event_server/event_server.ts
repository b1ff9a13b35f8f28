import { PlayerSocial } from '../models/player/social';

export abstract class EventServer extends PlayerSocial {}
