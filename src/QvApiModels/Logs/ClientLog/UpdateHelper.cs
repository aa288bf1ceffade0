namespace QvApiModels.Logs.ClientLog;

public sealed class UpdateHelper
{
    public int MetaId { get; set; }
    public long TotalDamage { get; set; }
    public long HpRecovery { get; set; }
    public long ManaRecovery { get; set; }
    public int[]? SinceBoostUse { get; set; } = new int[3];
    public int[]? TotalBoostUse { get; set; } = new int[3];
}
