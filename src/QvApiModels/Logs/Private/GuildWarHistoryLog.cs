/*
 * Records one guild war attack, naming user and guild on both sides. Rank and units are kept for
 * the defender only, so the row alone cannot show the attacker's line-up.
 */
namespace QvApiModels.Logs.Private;

/// <summary>A row that a server stores for the support desk.</summary>
public sealed class GuildWarHistoryLog
{
    public int PKey { get; set; }
    public long AttackUserId { get; set; }
    public long AttackGuildId { get; set; }
    public long DefenceGuildId { get; set; }
    public long DefenceUserId { get; set; }
    public int DefenceRank { get; set; }
    public bool IsWin { get; set; }
    public long VictoryPoints { get; set; }
    public int TurnCount { get; set; }
    public string? DefenceUnits { get; set; }
    public DateTimeOffset LogFiredAt { get; set; }
    public DateTimeOffset CreatedAt { get; set; }
}
