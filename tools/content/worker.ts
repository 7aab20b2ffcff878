import { doJob } from './doJob';
import type { Job } from './Workers';

/* One of the processes that work for the content build, until their owner lets go of them. */
process.on('message', (job: Job) => {
    void doJob(job).then(
        () => process.send!(null),
        (error: Error) => process.send!(error),
    );
});
