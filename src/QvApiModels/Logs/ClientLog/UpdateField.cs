namespace QvApiModels.Logs.ClientLog;

public sealed class UpdateField
{
    public long DamageToCard { get; set; }
    public long DamageToField { get; set; }
    public long HpRecovery { get; set; }
}
