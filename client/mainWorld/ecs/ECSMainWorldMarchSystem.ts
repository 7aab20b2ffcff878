import { ECSMainWorldBaseSystem } from './ECSMainWorldBaseSystem';

/** Who is on the roads. Nobody marches yet. */
export class ECSMainWorldMarchSystem extends ECSMainWorldBaseSystem {
    static override readonly __cname = 'ECSMainWorldMarchSystem';
}
