namespace QvApiModels.Helper;

public sealed class ConsumeLog
{
    public int Index { get; set; }
    public int HelperId { get; set; }
    public int Slot { get; set; }

    public override string ToString() => $"Use Index {Index} / HelperId {HelperId} / Slot {Slot}";
}
