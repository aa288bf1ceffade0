using Game.Data;
using Game.Shell;
using Game.Ui;
using static Game.Ui.Rows.Events.EventRewardListItemBase;

namespace Game.Features.Events.Trades;

/// <summary>What brings the coins of an event that trades, and how often the player did it. The coins come by mail.</summary>
public static class TradeMissions
{
    public static List<EventViewItemDataBase> Read(EventInfoData info)
    {
        var row = info.MetaData!;
        return [.. (GameService.Instance.MetaTableManager.EventTradeRepository.GetGroupDatas(row.GroupNum) ?? []).Select((deed, index) =>
        {
            var known = info.UserEventMission?.Find(mission => mission.MetaId == deed.Id);
            var data = new EventViewItemDataBase();
            data.Initialize(
                index, deed.Id, row.EventType, deed.QuestObject, deed.QuestObjectId, known?.QuestGoal ?? deed.QuestObjectValue, known?.QuestScore ?? 0, 0, false,
                deed.StrContentsTitle, deed.ContentsIconName, known?.QuestRepetition ?? 0, deed.QuestRepetitionValue);
            return data;
        })];
    }

    /// <summary>The coins of an event, and how many of them a deed brings. (0, 0) for an event without coins.</summary>
    public static (int CurrencyId, int Amount) GetCoins(int groupNum) =>
        UIUtils.GetMainRewardItemData(GameService.Instance.MetaTableManager.EventTradeRepository.GetRewardId(groupNum), 0) is { } coins ? (coins.MetaId, coins.Amount) : (0, 0);
}
