import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import type { RefMgrBase } from '#framework/ref/RefMgrBase';
import { RefUtil } from '#framework/ref/RefUtil';
import { resources } from '#platform/assets/Resources';
import { RefBase, type RefRows } from '../generated/refGen/RefBase';
import { editionOf, type Edited, type Edition, type Server } from './editionRules';
import { goodsKinds, goodsType, isHeld, wholeOf, type GoodsType } from './goodsRules';
import { RefMgrattribute } from './RefMgrattribute';
import { RefMgrequipTalent } from './RefMgrequipTalent';

/** The merged file with all tables that nobody needs before the game. */
const REST = 'restRefAll';

/** Where each kind of value stands: in the first of these columns that a goods row has. */
const COLUMNS = {
    name: ['name'],
    desc: ['desc'],
    quality: ['suitQuality', 'quality'],
    smallIcon: ['smallIcon', 'smallIcon2', 'typeIcon', 'icon'],
    bigIcon: ['bigIcon', 'icon2', 'icon', 'typeIcon'],
} as const;

/** Everything that the tables say, for the whole client. */
export class Ref extends RefBase {
    static readonly instance = new Ref(
        new RefUtil({
            held: (file) => resources.held(FW.refPath + file, 'json'),
            load: (file) => ResourceMgr.needJson(FW.refPath + file),
            release: (file) => resources.release(FW.refPath + file),
        }),
    );

    /** The server model puts itself here. */
    server: Server = { serverSeasons: 1, getIsSeverActivityOpen: () => false };

    override get RefMgrattribute(): RefMgrattribute {
        return this.mgr('attribute', RefMgrattribute) as RefMgrattribute;
    }

    override get RefMgrequipTalent(): RefMgrequipTalent {
        return this.mgr('equipTalent', RefMgrequipTalent) as RefMgrequipTalent;
    }

    /** Makes the tables readable that login and loading screens need. False when one is missing: the game can't start then, but try again. */
    async initAsync(): Promise<boolean> {
        if (!(await this.RefMgrrefAllConfig.preloadRef())) return false;
        const atStart = this.RefMgrrefAllConfig.getRefAll().filter(({ n }) => n !== REST);
        const arrived = await Promise.all(atStart.map(({ fs }) => this.find(fs[0]!)!.preloadRef()));
        // Whoever needs the others earlier waits for the same file.
        void resources.rest().then(() => ResourceMgr.loadJson(FW.refPath + REST));
        return arrived.every(Boolean);
    }

    /** Makes all tables readable: in the game nobody has to wait for one. */
    async loadAll(): Promise<void> {
        const rest = this.RefMgrrefAllConfig.getRef('n', REST);
        await Promise.all([this.find(rest!.fs[0]!)!.preloadRef(), this.RefMgrguideConfig.preloadRef()]);
    }

    /** The manager of a table that is only known by name. */
    find(table: string): RefMgrBase<any> | undefined {
        return Reflect.get(this, `RefMgr${table}`) as RefMgrBase<any> | undefined;
    }

    /** The rows of that edition of a table which applies to the player's server. `openKey` begins the names in `activityOpen`, where it isn't the table's. */
    getEditiontlRefAll<Base extends Edited>(tableBase: Base): Promise<readonly Edition<Base>[]>;
    getEditiontlRefAll<Base extends Edited>(openKey: string, tableBase: Base): Promise<readonly Edition<Base>[]>;
    async getEditiontlRefAll(openKey: string, tableBase = openKey): Promise<readonly object[]> {
        const mgr = this.find(editionOf(this.server, openKey, tableBase, this))!;
        await mgr.preloadRef();
        return mgr.getRefAll();
    }

    getGoodsType(id: number): GoodsType {
        return goodsType(id);
    }

    /** One fact about goods of any kind: what their table says, or as "number" how many the player has. */
    getRefValueById(id: number, field: keyof typeof COLUMNS | 'number'): string | number | undefined {
        if (field === 'number') return this.owned(id);
        const { table, offset } = goodsKinds[goodsType(id)] ?? {};
        if (!table) return undefined;
        const mgr = this.find(table)!;
        const whole = wholeOf(id, this);
        const row = mgr.getRef('resId', whole) ?? mgr.getRef('id', whole) ?? {};
        const value = row[COLUMNS[field].find((column) => column in row)!];
        const isFragment = value && field === 'name' && offset?.endsWith('Fragment');
        return isFragment ? FW.G_W('{0}碎片').replace('{0}', value) : value;
    }

    getRefNameById(id: number): string {
        return String(this.getRefValueById(id, 'name') ?? '');
    }

    getRefDescById(id: number): string {
        return String(this.getRefValueById(id, 'desc') ?? '');
    }

    /** Large amounts are decimal texts. */
    getRefNumById(id: number): number | string {
        return this.owned(id);
    }

    getRefQualityById(id: number): number {
        return Number(this.getRefValueById(id, 'quality') ?? 0);
    }

    getRefSmallIconById(id: number): string {
        return String(this.getRefValueById(id, 'smallIcon') ?? '');
    }

    getRefBigIconById(id: number): string {
        return String(this.getRefValueById(id, 'bigIcon') ?? '');
    }

    private owned(id: number): number | string {
        const { stock } = goodsKinds[goodsType(id)] ?? {};
        if (stock) return FW.CacheMgr.get(stock, id)?.number ?? 0;
        const property = this.RefMgrroleProperty.getRef('id', id)?.key;
        return (property && isHeld(property) && FW.CacheMgr.get('CmdRole')?.[property]) || 0;
    }

    /** How a skill looks in battle. Levels without a row of their own look like their skill's first. */
    getRefSkillEffectAni(skillId: number): RefRows['skillEffectAni'] | undefined {
        return this.RefMgrskillEffectAni.getRef('id', skillId) ?? this.getRefSkillEffectAniByTalentCfg(skillId);
    }

    getRefSkillEffectAniByEquipTalentCfg(equipTalentId: number): RefRows['skillEffectAni'] | undefined {
        const skillId = this.RefMgrequipTalent.getEquipTalentSkillEffectSkillId(equipTalentId);
        return skillId === undefined ? undefined : this.getRefSkillEffectAni(skillId);
    }

    getRefSkillEffectAniByTalentCfg(skillId: number): RefRows['skillEffectAni'] | undefined {
        const skill = this.RefMgrskill.getRef('resId', skillId);
        return skill && this.RefMgrskillEffectAni.getRef('id', skill.commonId);
    }

    /** The addresses of all components that skill animations show. */
    getSetAllSkillEffectAni(): Set<string> {
        const lists = this.RefMgrskillEffectAniStep.getRefAll().flatMap((step) =>
            Object.values(step).filter(Array.isArray),
        );
        return new Set(lists.flat().flatMap(({ url }: { url?: string }) => url ?? []));
    }
}
