namespace QvApiModels.Guild;

/// <summary>A balance of action points.</summary>
public sealed class Ap
{
    public int Id { get; set; }
    public int Amount { get; set; }
}
