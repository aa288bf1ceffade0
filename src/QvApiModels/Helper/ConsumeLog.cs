namespace QvApiModels.Helper;

/// <summary>One use of a boost.</summary>
public sealed class ConsumeLog
{
    /// <summary>Counts the uses of this slot in the battle, from 1.</summary>
    public int Index { get; set; }

    public int HelperId { get; set; }
    public int Slot { get; set; }

    public override string ToString() => $"Use Index {Index} / HelperId {HelperId} / Slot {Slot}";
}
