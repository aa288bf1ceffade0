namespace QvApiModels.Logs.ClientLog;

/// <summary>What stage effects did in a turn or a wave: to the player's cards and to the enemies on the field.</summary>
public sealed class UpdateField : LogCsv
{
    public long DamageToCard { get; set; }
    public long DamageToField { get; set; }
    public long HpRecovery { get; set; }

    public string ToKey(int index) =>
        "DamageToCard, DamageToField, HpRecovery";

    public string ToValue() => CsvText.Join(", ", DamageToCard, DamageToField, HpRecovery);

    public string ToNull() => ",,";
}
