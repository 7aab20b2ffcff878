import { resolve } from 'node:path';
import { createServer, isRunnableDevEnvironment, type RunnableDevEnvironment, type ViteDevServer } from 'vite';
import { CACHE } from './writeWhole';

/** Loads modules of the repository, and loads them anew once they, or what they import, have changed. */
export class Modules {
    private server: Promise<ViteDevServer> | undefined;

    async import<Module>(file: string): Promise<Module> {
        return (await this.environment()).runner.import(resolve(file));
    }

    async changed(file: string): Promise<void> {
        if (this.server) (await this.environment()).moduleGraph.onFileChange(resolve(file));
    }

    async close(): Promise<void> {
        await (await this.server)?.close();
        this.server = undefined;
    }

    /** The server serves nobody: it compiles modules and knows which imports which. */
    private async environment(): Promise<RunnableDevEnvironment> {
        this.server ??= createServer({
            configFile: false,
            appType: 'custom',
            logLevel: 'silent',
            server: { middlewareMode: true, ws: false, watch: null },
            optimizeDeps: { noDiscovery: true },
            // Another one than the page's: two configurations would throw out each other's files.
            cacheDir: `${CACHE}/vite`,
        });
        const { ssr } = (await this.server).environments;
        if (!isRunnableDevEnvironment(ssr)) throw new Error('this environment only compiles modules');
        return ssr;
    }
}
