/*
 * Joins a place and a win count to the user's id, nickname and four cosmetic meta ids; the
 * nickname may be null.
 */
namespace QvApiModels.League;

/// <summary>One row of the ranking by wins.</summary>
public sealed class RankingUser
{
    public int Order { get; set; }
    public int WinCount { get; set; }
    public long UserId { get; set; }
    public string? Nickname { get; set; }
    public int ThumbnailMetaId { get; set; }
    public int FrameMetaId { get; set; }
    public int FlagMetaId { get; set; }
    public int TitleMetaId { get; set; }
}
