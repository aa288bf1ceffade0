namespace QvApiModels.Helper;

/// <summary>The supplies that a use took from a slot.</summary>
public sealed class ConsumeResult
{
    public int HelperId { get; set; }
    public int Slot { get; set; }
    public int Count { get; set; }

    public override string ToString() => $"HelperId {HelperId} / Slot {Slot} / Count {Count}";
}
