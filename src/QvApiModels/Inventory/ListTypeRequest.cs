namespace QvApiModels.Inventory;

public sealed class ListTypeRequest
{
    public int Type { get; set; }
}
