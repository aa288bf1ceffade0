namespace QvApiModels.Advent;

public sealed class HelperLock
{
    public int HelperId { get; set; }
    public long ReleaseAt { get; set; }
}
