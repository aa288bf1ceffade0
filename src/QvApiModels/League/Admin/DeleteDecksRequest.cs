namespace QvApiModels.League.Admin;

/// <summary>Sent to the league service by an administration tool.</summary>
public sealed class DeleteDecksRequest
{
    public long UserId { get; set; }
}
