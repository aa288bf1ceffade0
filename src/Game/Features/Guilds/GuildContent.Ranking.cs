using Game.Data;
using Game.Ui;

namespace Game.Features.Guilds;

/// <content>The ranking of all guilds, and what the own one's place brings.</content>
public sealed partial class GuildContent
{
    public static void OnRankingPopup()
    {
        if (DataManager.Guild.GuildRank is { Settled: true }) OfScene<GuildRankingContent>().OnStartContent();
        else ToastManager.ShowSystemMsgStringId("Guild_Rank_Calculate_Toast");
    }

    /// <param name="done">The reward is the player's.</param>
    public static void OnReqRankReward(Action done) => NetworkHandler.Guild.GetRankRewardAsync(DataManager.User.UserId, answer =>
    {
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.RewardItems);
        if (answer.RewardItems is { Count: > 0 }) PopupManager.OpenRewardPopup(UIUtils.GetRewardList(answer.RewardItems));
        if (DataManager.Guild.GuildRank is { } ranking) ranking.Rewarded = true;
        done();
    });
}
