namespace QvApiModels.Hero.Private;

/// <summary>The hero service's answer to another service.</summary>
public sealed class AddNewCostumeResponse
{
    public List<Costume>? NewCostumes { get; set; }
}
