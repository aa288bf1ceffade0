/*
 * Shows the records of wars and the possible rewards, and leads the player through the result of a
 * war that has ended. OnReqResult asks for that result only while its confirmation is pending, and
 * OnResResult books the rewards before anything is shown. From there the popups form a chain in
 * which closing one opens the next: ShowResult, ShowRewardInfo, ShowAcquires.
 */
using Game.Data;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Guilds;
using QvApiModels.Guild.War;

namespace Game.Features.GuildWars;

/// <content>What wars have brought: those of former days, the one that has just ended, and what any could bring.</content>
public sealed partial class GuildWarContent
{
    public void OnRecordPopup() => Enter(async () =>
    {
        // No guild, or an id of 0 or less, ends here without a request.
        if (Guild.GuildAndUser?.GuildId is not (> 0 and var guildId)) return;
        if (await NetworkHandler.Guild.GetWarRecordAsync(guildId) is { WarRecord: { } record } && !IsGone) ShowRecord(record);
    });

    public static void ShowRecord(WarRecord record) => PopupManager.OpenPopup(PopupId.GuildWarRecord, popup => ((GuildWarRecordPopup)popup).UpdateView(record));

    public static void OnRewardPopup() => PopupManager.OpenPopup(PopupId.GuildWarReward, static popup => ((GuildWarRewardPopup)popup).UpdateView());

    /// <summary>How the war ended; after it who earned what, and at last what the player got.</summary>
    public static void ShowResult(WarResultResponse result) => PopupManager.OpenPopup(PopupId.GuildWarResult, popup =>
    {
        ((GuildWarResultPopup)popup).UpdateView(result);
        popup.AddCloseAction(() => ShowRewardInfo(result));
    });

    public static void ShowRewardInfo(WarResultResponse result)
    {
        // Made into a list because the rows are counted first and then shown; the iterator would
        // otherwise do its lookups twice.
        var rows = RewardRows(result).ToList();
        // Without rows the popup is skipped, but the chain still goes on to what the player got.
        if (rows.Count == 0) ShowAcquires(result);
        else PopupManager.OpenPopup(PopupId.GuildWarRewardInfo, popup =>
        {
            ((GuildWarRewardInfoPopup)popup).UpdateView(rows);
            popup.AddCloseAction(() => ShowAcquires(result));
        });
    }

    private static void ShowAcquires(WarResultResponse result)
    {
        if (result.Acquires is { Count: > 0 } acquires) PopupManager.OpenRewardPopup(UIUtils.GetRewardList(acquires));
    }

    /// <summary>
    /// Keeps the order of the ranks. A player without a reward id is looked up as 0, and whoever
    /// has no table row is left out. The index grows only with a row that is returned: if the
    /// second of three players is left out, the others get 0 and 1.
    /// </summary>
    private static IEnumerable<GuildWarRewardInfoListItem.ItemData> RewardRows(WarResultResponse result)
    {
        int index = 0;
        foreach (var rank in result.VictoryPointRanks ?? [])
        {
            int band = result.ResultRewardIds?.Find(reward => reward.UserId == rank.UserId)?.RewardMetaId ?? 0;
            if (MetaTableManager.GuildWarRewardRepository.Get(band) is not { } row) continue;
            yield return new GuildWarRewardInfoListItem.ItemData(rank.UserId == result.MyRank?.UserId, true, result.Victory, rank, row, index++);
        }
    }

    private Task OnReqResult() => Guild.WarResponse is { WarState: WarState.EndWar, ResultConfirm: true }
        ? NetworkHandler.Guild.GetWarEndResultAsync(OnResResult)
        : Task.CompletedTask;

    private void OnResResult(WarResultResponse result)
    {
        // Cleared in the stored response, so that another OnReqResult on it does not fetch and
        // book the same result again.
        if (Guild.WarResponse is { } war) war.ResultConfirm = false;
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, result.Acquires);
        // Only the popup depends on the content still being there; the inventory is updated either
        // way.
        if (!IsGone) ShowResult(result);
    }
}
