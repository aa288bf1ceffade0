/*
 * Supplies the name, looks and guild behind a UserId, the key that TournamentMatchRecord also
 * carries, plus the Voted number.
 */
namespace QvApiModels.League.TopHonor;

/// <summary>One of the sixteen.</summary>
public sealed class TournamentParticipant
{
    public long UserId { get; set; }
    public int ThumbnailMetaId { get; set; }
    public int FrameId { get; set; }
    public string? Nickname { get; set; }
    public string? GuildName { get; set; }
    public long GuildId { get; set; }
    public long Voted { get; set; }
}
