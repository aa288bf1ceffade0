namespace QvApiModels.Hero.Private;

/// <summary>Sent to the hero service by another service.</summary>
public sealed class AddNewCostumeRequest
{
    public List<int>? CostumeMetaIds { get; set; }
}
