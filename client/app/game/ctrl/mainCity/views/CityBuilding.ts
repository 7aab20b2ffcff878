/*
 * Draws a building from the looks that its id gives, and draws it again when the record it grows
 * with changes. It listens only while it has a parent, so taking it out of the tree ends the
 * updates.
 */
import { ResourceMgr } from '#engine/ResourceMgr';
import { FW } from '#framework/FW';
import { Com } from '#platform/ui/Com';
import type { CmdBuilding } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { growsWith, looksOf } from '#app/game/model/mainCity/buildingLooks';

/** A building as it stands in the city: larger with its level, brighter with its stars, and smoking if it has a chimney. */
export class CityBuilding extends Com {
    private resId = 0;

    show(buildingId: number): void {
        this.resId = buildingId;
        this.redraw();
    }

    override initByAddChild(): void {
        DI.CacheMgr.setEventUpdate('CmdBuilding', this, this.onBuilding);
    }
    override doBeforeRemoveChild(): void {
        DI.CacheMgr.removeEventUpdate('CmdBuilding', this, this.onBuilding);
    }

    private onBuilding({ resId }: CmdBuilding): void {
        // The record that counts is the one growsWith names, which need not be the building's own.
        // Before show, resId is 0 and nothing is drawn.
        if (this.resId && resId === growsWith(this.resId)) this.redraw();
    }

    private redraw(): void {
        const { picture, stars, moving } = looksOf(this.resId);
        this.tm('图').url = ResourceMgr.handlePath(picture);
        this.tm('星').url = stars && ResourceMgr.handlePath(stars);
        // Not every look has a moving part in the packages; an empty address also clears the one
        // shown before.
        this.tm('动').url = FW.FairyMgr.getItemInfoByUrl(moving) ? moving : '';
    }
}
