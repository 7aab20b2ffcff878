import { RefMgrBase } from '#framework/ref/RefMgrBase';
import type { RefRows } from '../generated/refGen/RefBase';

/** The attributes that bonuses raise. */
export class RefMgrattribute extends RefMgrBase<RefRows['attribute']> {
    /** A bonus as players read it: "12.5%" or "300". */
    getAttributeValueStr(attributeId: number | string, value: number): string {
        return this.getRef('id', attributeId)?.isRate ? `${value / 10}%` : String(value);
    }
}
