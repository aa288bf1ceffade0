namespace QvApiModels.Helper.Private;

/// <summary>Travels in <see cref="AddHelperRequest"/>.</summary>
public sealed class HelperUnit
{
    public int MetaId { get; set; }
    public int Amount { get; set; }
}
