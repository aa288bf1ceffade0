namespace QvApiModels.Campaign.Admin;

/// <summary>Sent to the campaign service by an administration tool.</summary>
public sealed class DeckUpdateAdminRequest
{
    [Required] public long UserId { get; set; }
    [Required] public int MetaVersion { get; set; }
    [Required] public Deck? Deck { get; set; }
    public List<int>? HeroMetaIds { get; set; }
}
