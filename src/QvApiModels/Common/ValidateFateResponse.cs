namespace QvApiModels.Common;

/// <summary>The fates for another service to check a team against.</summary>
public sealed class ValidateFateResponse
{
    public List<int>? fates;
}
