namespace QvApiModels.Inventory;

/// <summary>Asks for the items of one type. No endpoint takes it.</summary>
public sealed class ListTypeRequest
{
    public int Type { get; set; }
}
