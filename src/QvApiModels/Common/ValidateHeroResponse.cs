using QvApiModels.Hero;

namespace QvApiModels.Common;

/// <summary>The hero service's list for another service to check a team against.</summary>
public sealed class ValidateHeroResponse
{
    public List<HeroInventoryUnit>? heroes;
}
