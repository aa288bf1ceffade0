/*
 * Describes the winner by nickname, thumbnail, frame and guild; HasGuild is set separately from
 * WinnerGuildName, and nothing here ties the two.
 */
namespace QvApiModels.League.TopHonor;

/// <summary>Who won the last season.</summary>
public sealed class SelectTopHonorHistoryHall
{
    public long SeasonNumber { get; set; }
    public int WinnerThumbnailMetaId { get; set; }
    public int WinnerFrameMetaId { get; set; }
    public string? WinnerNickname { get; set; }
    public bool HasGuild { get; set; }
    public string? WinnerGuildName { get; set; }
}
