// Installs what a command needs and the machine lacks. Plain Node, since it runs before there are packages.
import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { findChromium } from './findChromium.mjs';

if (!fits()) run('npm ci --no-audit --no-fund');
if (process.argv.includes('--browser') && !findChromium()) installChromium();

/** Whether the installed packages are those of the lock file. Packages for other machines may be missing. */
function fits() {
    const wanted = packages('package-lock.json');
    const installed = packages('node_modules/.package-lock.json');
    return Object.entries(wanted).every(
        ([path, { version, optional }]) => !path || (installed[path] ? installed[path].version === version : optional),
    );
}

function packages(lockFile) {
    try {
        return JSON.parse(readFileSync(lockFile, 'utf8')).packages;
    } catch {
        return {};
    }
}

function installChromium() {
    const installers = {
        'apt-get': 'apt-get update -q && apt-get install -y -q chromium',
        dnf: 'dnf install -y chromium',
        pacman: 'pacman -S --noconfirm chromium',
        apk: 'apk add chromium',
    };
    const found = Object.entries(installers).find(([name]) => has(name));
    if (!found) {
        console.error('The browser tests need a Chromium. Install one, or name it in the variable CHROMIUM.');
        process.exit(1);
    }
    const sudo = process.getuid?.() === 0 ? '' : 'sudo ';
    run(`${sudo}sh -c "${found[1]}"`);
}

function has(command) {
    return spawnSync(`command -v ${command}`, { shell: true }).status === 0;
}

function run(command) {
    console.log(`> ${command}`);
    const { status } = spawnSync(command, { shell: true, stdio: 'inherit' });
    if (status !== 0) process.exit(1);
}
