namespace QvApiModels.Advent;

/// <summary>The stages on the way to an operation's boss.</summary>
public sealed class AdventField
{
    public int OperationId { get; set; }
    public List<int>? SelectedFieldIds { get; set; }
    public List<int>? ClearFieldIds { get; set; }
}
