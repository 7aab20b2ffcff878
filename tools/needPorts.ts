import { once } from 'node:events';
import { createServer } from 'node:net';

/** Ends the program when another one has a port that it needs, and says how to choose others. */
export async function needPorts(command: string, ...ports: number[]): Promise<void> {
    for (const port of ports) {
        // Browsers may find "localhost" under either address.
        if (!(await isTaken(port, '127.0.0.1')) && !(await isTaken(port, '::1'))) continue;
        console.error(`Port ${port} is taken. For another: PORT=${ports[0]! + 100} ${command}`);
        process.exit(1);
    }
}

async function isTaken(port: number, host: string): Promise<boolean> {
    const probe = createServer();
    try {
        await once(probe.listen(port, host), 'listening');
        return false;
    } catch (error) {
        return (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
    } finally {
        probe.close();
    }
}
