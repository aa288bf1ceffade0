namespace QvApiModels.Advent.Admin;

/// <summary>The advent service's answer to an administration tool.</summary>
public sealed class AdminAdventStoreReponse
{
    public List<AdminAdventStore>? AdminAdventStore { get; set; }
}
