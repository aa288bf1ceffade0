namespace QvApiModels.Campaign.Admin;

/// <summary>Sent to the campaign service by an administration tool.</summary>
public sealed class DeleteDecksRequest
{
    public long UserId { get; set; }
}
