/*
 * Prepares the guild ranking and its rewards for the ranking popup, and opens a guild's info when
 * its row is tapped. OnStartContent builds the data before it opens the popup, which reads the
 * finished lists as it initializes.
 */
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Guilds;

namespace Game.Features.Guilds;

/// <summary>How the guild stands among all, and what each place is worth.</summary>
public sealed class GuildRankingContent : ContentBase
{
    public List<GuildRankListItem.ItemData> RankDatas { get; private set; } = [];

    public List<GuildRankRewardListItem.ItemData> RewardDatas { get; private set; } = [];

    /// <summary>The places that the own guild is among. Null without any.</summary>
    public GuildRankRewardListItem.ItemData? MyRewardData { get; private set; }

    public override void OnStartContent()
    {
        SetData();
        PopupManager.OpenPopup(PopupId.GuildRanking, popup => ((GuildRankingPopup)popup).OnInitialize(this));
    }

    public void SetData()
    {
        var ranking = DataManager.Guild.GuildRank;
        var own = ranking?.PlayerGuild;
        var rows = MetaTableManager.GuildRankRewardRepository;
        // Without a loaded ranking the list is simply empty.
        RankDatas = [.. (ranking?.GuildRanks ?? []).Select((rank, index) => new GuildRankListItem.ItemData(rank, rank.GuildId == own?.GuildId, index))];
        RewardDatas = [.. rows.GetValues().Select(static (row, index) => new GuildRankRewardListItem.ItemData(row, null, index))];
        // Only an Order above 0 counts as a place. With Order 0, or no own guild, this is null and
        // the popup shows its object for guilds without a rank.
        MyRewardData = own is { Order: > 0 } ? new GuildRankRewardListItem.ItemData(rows.Get(own.RewardDataId), own, 0) : null;
    }

    public static void OnReqGuildInfo(long guildId)
    {
        // Ids below 1 are dropped without asking the server.
        if (guildId < 1) return;
        NetworkHandler.Guild.GetRankGuildAsync(guildId, answer =>
        {
            var info = OfScene<GuildInfoContent>();
            info.SetData(answer);
            info.OnStartContent();
        });
    }
}
