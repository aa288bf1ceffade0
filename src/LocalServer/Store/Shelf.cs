namespace LocalServer.Store;

/// <summary>One place of a stand, counted from 1.</summary>
internal sealed class Shelf
{
    public int Slot { get; set; }
    public int ProductId { get; set; }
    public bool IsSold { get; set; }
}
