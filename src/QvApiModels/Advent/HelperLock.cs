namespace QvApiModels.Advent;

/// <summary>A helper who rests after fighting the boss.</summary>
public sealed class HelperLock
{
    public int HelperId { get; set; }
    public long ReleaseAt { get; set; }
}
