namespace QvApiModels.Common;

/// <summary>Asks the hero service, from another service, what a user owns.</summary>
public sealed class ValidateHeroRequest
{
    public long UesrId { get; set; }
}
