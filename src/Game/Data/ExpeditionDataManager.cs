using Game.Services;
using QvApiModels.Common;
using QvApiModels.ContentsUnlock;
using QvApiModels.Expedition;
using QvCore.Logics;

namespace Game.Data;

/// <summary>The expeditions, and who is away on them.</summary>
public sealed class ExpeditionDataManager : FeatureData
{
    private ExpeditionSummary? _expeditionSummary;

    public List<ExpeditionSlot>? Slots { get; private set; }

    /// <summary>The units of all heroes that are away.</summary>
    public List<int> HeroMetaIds { get; } = [];

    public List<int> Helpers { get; } = [];

    public static bool IsUnlock()
    {
        var contents = Managers.ContentUnlock;
        return contents.IsOpen(ContentsType.Territory) && contents.IsOpen(ContentsType.Expedition);
    }

    public void OnReqLobbyAsync()
    {
        if (!IsUnlock()) return;
        Network.Expedition.GetExpeditionLobbyAsync(lobby =>
        {
            _expeditionSummary = lobby.ExpeditionSummary;
            Managers.Badge.SetData(BadgeDataManager.Category.Expedition);
        });
    }

    public void OnReqExpeditionProgress(Action? done)
    {
        if (!IsUnlock())
        {
            done?.Invoke();
            return;
        }

        Network.Expedition.ListAsync(list =>
        {
            if (list != null) SetListResponse(list.ExpeditionSlots, list.CurrentTime);
            done?.Invoke();
        });
    }

    /// <param name="curTime">The server's time, in Unix seconds like those of the slots.</param>
    public void SetListResponse(List<ExpeditionSlot>? slots, long curTime)
    {
        Slots = slots;
        HeroMetaIds.Clear();
        Helpers.Clear();
        foreach (var slot in slots ?? [])
        {
            HeroMetaIds.AddRange(slot.HeroMetaIds ?? []);
            Helpers.AddRange(slot.Helpers ?? []);
            Device.AddExpeditionReturnAlarm(slot.SlotId, (slot.ExpeditionExpireTime - curTime) * 1000);
        }
    }

    public bool IsExpeditionComplete() => _expeditionSummary is { CompletedCount: > 0 };

    public bool IsRefreshComplete() => _expeditionSummary is { RequestRefreshedCount: > 0 };

    /// <summary>What an expedition brought, as far as it is shown, each with its place in the server's list.</summary>
    public static List<(int Index, RewardItem Reward)> GetRewardList(List<ExpeditionReward>? rewards) =>
        [.. (rewards ?? []).Index().Select(static entry => (entry.Index, GetReward(entry.Item)!)).Where(static entry => entry.Item2 != null)];

    /// <summary>Null for what has no row of its own: a costume comes with its hero.</summary>
    public static RewardItem? GetReward(ExpeditionReward reward) => reward.Type is TransactionItemType.Undefined or TransactionItemType.HeroCostume
        ? null
        : new RewardItem
        {
            Type = reward.Type is > TransactionItemType.Item and <= TransactionItemType.Helper ? reward.Type : TransactionItemType.Item,
            MetaId = reward.RewardId,
            Amount = Math.Min(reward.RewardAmount, int.MaxValue),
            ReasonType = TransactionItemType.None,
        };

    public static bool IsCompletion(long endTime) => Util.GetCurrentTimeStamp() >= endTime;

    /// <summary>What it costs not to wait until a time in Unix seconds.</summary>
    public static int GetImmediateCompletionCost(long endTime) => Logics.Expedition.GetImmediateCompletionCost((long)Util.GetTimeS(endTime).TotalSeconds);
}
