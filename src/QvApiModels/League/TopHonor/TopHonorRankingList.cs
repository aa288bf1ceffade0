/*
 * Joins a rank and its points to the user's profile and guild.
 */
namespace QvApiModels.League.TopHonor;

/// <summary>One row of the league phase's ranking.</summary>
public sealed class TopHonorRankingList
{
    /// <summary>
    /// Declaring the other constructor removes the implicit one, so creation without arguments
    /// needs this.
    /// </summary>
    public TopHonorRankingList()
    {
    }

    /// <summary>
    /// Sets the ranking values alone; level, names, cosmetic ids and guild keep their defaults
    /// until assigned.
    /// </summary>
    public TopHonorRankingList(long userId, long rankingOrder, long point)
    {
        UserId = userId;
        RankingOrder = rankingOrder;
        Point = point;
    }

    public long UserId { get; set; }
    public long RankingOrder { get; set; }
    public long Point { get; set; }
    public int Level { get; set; }
    public string? NickName { get; set; }
    public int ThumbnailMetaId { get; set; }
    public int FrameMetaId { get; set; }
    public bool HasGuild { get; set; }
    public string? GuildName { get; set; }
    public int GuildMarkId { get; set; }
}
