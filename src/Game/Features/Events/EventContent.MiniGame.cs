using Game.Features.FindWay;
using QvMetaTable.Defines;

namespace Game.Features.Events;

/// <content>Mini-games, whose ranking is no part of their event.</content>
public sealed partial class EventContent
{
    private static async Task OnReqMiniGameDataAsync()
    {
        foreach (var info in (DataManager.Event.GetEventInfos(EventPopupType.List) ?? []).FindAll(static info => info.MetaData?.EventContentsType == EventContentsType.MiniGame))
            await FindWayContent.OnReqMiniGameDataAsync(info.MetaData!.GroupNum);
    }
}
