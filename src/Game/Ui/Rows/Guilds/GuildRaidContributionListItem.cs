using QvApiModels.Guild;

namespace Game.Ui.Rows.Guilds;

/// <summary>How much somebody has hurt the raid's boss.</summary>
public sealed class GuildRaidContributionListItem : GuildShareListItemBase
{
    /// <param name="rank">The player's entry.</param>
    /// <param name="firstScore">That of the first place. While it is 0, everybody's bar is empty.</param>
    /// <param name="index">Its place in the list.</param>
    public sealed class ContributionListItemData(Rank rank, float firstScore, int index)
        : ShareData(rank, rank.Order == 1 ? 1 : firstScore > 0 ? rank.Score / firstScore : 0, false, index);
}
