/** A process of the asset build. */
import { serveJobs } from '../pool';
import { jobs } from './jobs';

serveJobs(jobs);
