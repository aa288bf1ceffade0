namespace QvApiModels.Helper;

/// <summary>The supplies left in a slot.</summary>
public sealed class RemainResult
{
    public int HelperId { get; set; }
    public int Slot { get; set; }
    public int Count { get; set; }

    public override string ToString() => $"HelperId {HelperId} / Slot {Slot} / Count {Count}";
}
