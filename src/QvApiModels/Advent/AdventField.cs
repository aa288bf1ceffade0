namespace QvApiModels.Advent;

public sealed class AdventField
{
    public int OperationId { get; set; }
    public List<int>? SelectedFieldIds { get; set; }
    public List<int>? ClearFieldIds { get; set; }
}
