/*
 * Flattens a ranked player's score, look and guild into one row of
 * MiniGameLobbyResponse.TopRankList.
 */
namespace QvApiModels.Mission.MiniGame;

/// <summary>One row of a mini-game's ranking.</summary>
public sealed class MiniGameRankList
{
    public long UserId { get; set; }
    public long RankOrder { get; set; }
    public long Score { get; set; }
    public int Level { get; set; }
    public string? NickName { get; set; }
    public int ThumbnailMetaId { get; set; }
    public int FrameMetaId { get; set; }
    public int FlagMetaId { get; set; }
    /// <summary>
    /// Test this flag rather than GuildMarkId, which is a plain int and reads 0 when nothing sets
    /// it.
    /// </summary>
    public bool HasGuild { get; set; }
    public string? GuildName { get; set; }
    public int GuildMarkId { get; set; }
}
