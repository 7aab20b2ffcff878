import { host } from '#platform/host/host';

/** Why a part of the program can't be had, for the player: another version has taken its place, or the line is gone. */
export async function whyLost() {
    const running = [...(globalThis.document?.querySelectorAll('script[src]') ?? [])];
    try {
        const page = await (await fetch(host.address, { cache: 'no-store' })).text();
        const isThere = (script: Element): boolean => page.includes(script.getAttribute('src')!);
        return running.every(isThere) ? '游戏文件暂时取不到' : '游戏有了新版本';
    } catch {
        return '网络连接不上';
    }
}
