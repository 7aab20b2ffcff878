/*
 * Lists heroes as cards: the list is told how to draw a card and then given the ids, and each id
 * is looked up in the hero table for its picture, name, quality and type.
 */
import { ResourceMgr } from '#engine/ResourceMgr';
import type { UIBase } from '#framework/layer/UIBase';
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import { DI } from '#app/controller/DI';

type Poster = Com<'ui://英雄招募/组件_英雄_招募_卡'>;

/** Fills a line of posters with heroes whom one may win, or has won. They are as tall as the list. */
export function showPosters(
    view: UIBase,
    list: List<Poster>,
    heroIds: readonly number[],
    onClick?: (id: number) => void,
) {
    list.sharesHeight = true;
    list.init(view, (_, card, heroId: number) => {
        // The height is read from the list at each drawing, before the card is filled.
        card.height = list.height;
        drawPoster(card, heroId);
        if (onClick) card.setClick(() => onClick(heroId), view);
    });
    list.update(heroIds);
}

function drawPoster(card: Poster, heroId: number): void {
    // An id without a row in the hero table throws here.
    const { name, type, quality, image } = DI.Ref.RefMgrhero.getRef('resId', heroId)!;
    card.tm('icon_quality').url = DI.Ref.RefMgrresheroquality.getRef('quality', quality)!.kapaiIconBg;
    card.tm('icon').url = ResourceMgr.handlePath(image);
    card.tm('text_name').text = name;
    card.setSelectedPage('c_type', String(type));
}
