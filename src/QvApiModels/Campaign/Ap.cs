namespace QvApiModels.Campaign;

/// <summary>Action points in a server's battle statistics.</summary>
public sealed class Ap
{
    public int Id { get; set; }
    public int Amount { get; set; }
}
